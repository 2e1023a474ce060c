/*
 * Makes tabs for the given pet categories; PetUtils supplies the localized name and the icon of
 * each, and the base classes do the rest.
 */
namespace Vitrail.Collection;

/// <summary>The family tabs of the pet screen.</summary>
public sealed class PetTabController(SceneObject tabContainer, IReadOnlyList<TabInitInfo<PetCategory>> tabInitInfos)
    : AbsTabController<PetCategory, PetPopupTabView>(tabContainer, tabInitInfos, new(TabType.PetTab, 97));

public sealed class PetPopupTabView : AbsTabView<PetCategory>
{
    protected override string GetTabName(PetCategory type) => PetUtils.GetFamilyName(type);

    protected override void OnInit() => PetUtils.ShowIconPetCategory(sp_icon!, tabType);
}

/*
 * Shows at most MaxPackShow pack buttons, in the order of Categories. CheckUnlockFirstBundle
 * refreshes them and hides the surplus, and RefreshTable lays the row out again.
 */
namespace Vitrail.Economy;

/// <summary>The lobby's row of buttons to the first-purchase packs.</summary>
public sealed class PackContainer : View
{
    private const int MaxPackShow = 3;

    private static readonly PackCategory[] Categories =
    [
        PackCategory.Aeon,
        PackCategory.Arcana,
        PackCategory.Blood,
        PackCategory.Equipment,
        PackCategory.Essence,
        PackCategory.Soul,
        PackCategory.Started,
    ];

    public static SceneObject Build(string name) =>
        Kit.Row(name, Categories.Select(PackIconView.Build)).Gap(4).Align(Pivot.TopRight).With(new PackContainer());

    public void CheckUnlockFirstBundle(MainCharacterData hero, ConfigManager configManager)
    {
        var shown = 0;
        // Refresh switches an icon on by itself, so one past the limit has to be switched off
        // afterwards. With five on offer, the first three stay.
        foreach (var icon in Owner.Children)
            if (icon.Get<PackIconView>()!.Refresh(hero, configManager) && ++shown > MaxPackShow)
                icon.Active = false;
    }

    public void RefreshTable() => Get<Flow>()!.Reposition();
}

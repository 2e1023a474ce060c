/*
 * Gives the hero a new sword and the catalyst for upgrading it, then shows the sword's sub stats
 * with an ascend button. The sword goes through ValidSubStats before anything is shown, and list
 * and button get the same instance. The hero is the bound one, so each start adds another sword
 * and 500 more of the catalyst.
 */
namespace Vitrail.Showroom;

/// <summary>
/// The small bonuses of a piece, and the button that lets them grow. It needs the game's context: come here from the title.
/// </summary>
internal sealed class SubStatsPage : IGalleryPage
{
    public string Name => "Bonuses";

    public SceneObject Build()
    {
        PopupsPage.BringHero();
        return Kit.Group("sub stats").Fill().With(Kit.Backdrop(), Kit.Frame("frame").With(new GallerySubStats()));
    }
}

internal sealed class GallerySubStats : Component
{
    private const int Flux = 500;

    protected override void OnStarted()
    {
        // With no context or no hero the frame stays empty.
        if (GameContext.Latest?.InjectionBinder.Find<MainCharacterData>() is not { } hero)
            return;
        var configManager = GameContext.Latest.InjectionBinder.GetInstance<ConfigManager>();
        var sword = hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Legendary, 101));
        SubStatsUtils.ValidSubStats(sword, hero, configManager);
        // The kind is derived from the sword's config id, so the stock fits this very piece.
        hero.inventoryData.GetEquipmentCatalystCollectData(SubStatsUtils.GetResourceUpgradeForSubStat(sword.equipmentConfigId))
            .Add(Flux, AddReason.Developer);

        var list = TemplateUtils.InstantiateTemplate(Owner, AssetPaths.SUB_STATS_CONTAINER)!;
        var button = new AscendSubStatButtonLogic().InitButtonView(Owner);
        list.Get<SubStatsContainer>()!.Show(sword);
        button.Init(sword, hero, EquipmentInfoContext.CharacterEquip);
    }
}

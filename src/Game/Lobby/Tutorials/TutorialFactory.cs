/*
 * Turns a tutorial name into a new tutorial object and supplies what sets apart the names that
 * share a class, such as node, label and completion. TutorialManager calls GetTutorial from its
 * constructor, once for each enabled entry of the config, and registers the result under its name.
 * A name without an arm gives null and is not registered, so AddQueue refuses it and
 * SetCompleteTutorial ignores it.
 */
using static Vitrail.Lobby.TutorialName;

namespace Vitrail.Lobby;

/// <summary>
/// The arguments decide whether a name can be used up. With isOnce true, a fixed node or Completes
/// set, the final press completes the tutorial and the manager drops it. The others have no
/// completing step and can run again: COMBAT_4_1_LOSE offers its retry after each request,
/// COMBAT_4_20_LOSE only until the offer is taken. For the plain CombatWinTutorial, nodeId serves
/// the analytics event alone, so a wrong number would not change where the player is led.
/// </summary>
internal static class TutorialFactory
{
    /// <summary>Returns null for a name without a tutorial.</summary>
    public static BaseTutorial? GetTutorial(TutorialName name, TutorialManager manager) =>
        name switch
        {
            FIRST_TUTORIAL => new FirstTutorial(manager),
            SWITCH_WEAPON or SUMMON_PET => new BattleControlTutorial(name, manager),
            COMBAT_4_1_WIN => new CombatWinTutorial(name, manager, nodeId: 1),
            COMBAT_4_2_WIN => new CombatWinTutorial(name, manager, nodeId: 2),
            COMBAT_4_3_WIN => new Combat43WinTutorial(manager),
            COMBAT_4_4_WIN => new Combat44WinTutorial(manager),
            COMBAT_4_5_WIN => new CombatWinTutorial(name, manager, nodeId: 5),
            COMBAT_4_6_EXIT => new Combat46ExitTutorial(manager),
            COMBAT_4_1_LOSE or COMBAT_4_2_LOSE or COMBAT_4_3_LOSE or COMBAT_4_4_LOSE or COMBAT_4_5_LOSE or COMBAT_4_6_LOSE =>
                new CombatLoseTutorial(name, manager, isOnce: false),
            COMBAT_4_20_LOSE => new CombatLoseTutorial(name, manager, isOnce: true),
            PLAY_ADVENTURE_HIGHEST_NODE => new PlayAdventureTutorial(name, manager, fixedNodeId: null),
            PLAY_ADVENTURE_44 => new PlayAdventureTutorial(name, manager, fixedNodeId: 4),
            ARCANA_TUTORIAL => new ArcanaTutorial(manager),
            AEON_EQUIP_ITEM => new AeonEquipTutorial(manager),
            EQUIP_ITEM => new AutoEquipItemTutorial(manager),
            FORCE_ENTER_INVENTORY => new ForceEnterInventoryTutorial(manager),
            INVENTORY_MERGE_NEW => new InventoryMergeTutorial(manager),
            INVENTORY_UPGRADE_NEW => new InventoryUpgradeTutorial(manager),
            BOSS_MODE => new BossModeTutorial(manager),
            ARCANA_EXIT => new ScreenExitTutorial<ShopCardPopup>(name, manager) { Completes = true },
            AEON_EXIT => new ScreenExitTutorial<PetPopup>(name, manager) { Completes = true },
            CARD_SHOP_BOUGHT_EXIT => new ScreenExitTutorial<CardShopBoughtPopup>(name, manager)
            {
                Completes = true,
                Label = "Back To Arcana",
            },
            INVENTORY_EXIT => new ScreenExitTutorial<InventoryPopup>(name, manager),
            WORLDMAP_EXIT => new ScreenExitTutorial<WorldmapPopup>(name, manager),
            _ => null,
        };
}

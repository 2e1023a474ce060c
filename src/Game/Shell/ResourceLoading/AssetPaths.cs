/*
 * Maps constant names to the resource paths of interface templates and effects. It holds no state
 * and runs no code: a caller hands a constant on as a path, for instance to
 * PreLoadBackgroundManager.LoadAssetsPath, which queues it to be loaded as a SceneObject. Most
 * values are whole paths, while the last three stop at a slash and need a name appended. Constant
 * and path often differ in wording, so search for both before renaming either. Because the values
 * are const, the compiler copies them into the assemblies that use them, and those must be rebuilt
 * after a change.
 */
namespace Vitrail.Shell;

/// <summary>Where the templates of screens and interface effects are.</summary>
public static class AssetPaths
{
    /// <summary>
    /// Paths use forward slashes, with no leading slash and no file extension. The compiler can't
    /// check that anything exists at a path. A background preload of a wrong one stays quiet too,
    /// since BasePreloadAsset.Load swallows the rejection, so the error surfaces where the screen
    /// itself is needed.
    /// </summary>
    public const string BATTLE_UI_INTERFACE = "UIPrefabs/Battle/BattleInterface";
    public const string USER_BUTTON_INPUT_LAYOUT = "UIPrefabs/Battle/UserButtonInputLayout";
    public const string PAUSE_POPUP = "UIPrefabs/Battle/PausePopup";
    public const string BLOODTOWER_PAUSE_POPUP = "UIPrefabs/Battle/BloodTowerPausePopup";
    public const string DAMAGE_TEXT_TEMPLATE = "UIPrefabs/Battle/SpawnDamageText";
    public const string EFFECT_TEXT_TEMPLATE = "UIPrefabs/Battle/SpawnEffectText";
    public const string HP_BAR_TEMPLATE = "UIPrefabs/Battle/HpBar";
    public const string PVP_NEW_INDICATOR_TEMPLATE = "UIPrefabs/Battle/NewPvpIndicator";
    /// <summary>
    /// HUD_PARENT_TEMPLATE and HUD_ROOT are two templates, HUDParent and HUDContainer. The constant
    /// names are close in meaning, so go by the last part of the path when choosing between them.
    /// </summary>
    public const string HUD_PARENT_TEMPLATE = "UIPrefabs/Battle/HUDParent";
    public const string HUD_ROOT = "UIPrefabs/Battle/HUDContainer";
    /// <summary>
    /// The path ends in Config although the constant ends in EDITOR.
    /// DUNGEON_LOSE_BY_TIME_EFFECT_EDITOR follows the same pattern, and its path,
    /// DungeonLoseEffectConfig, also leaves out the part about time.
    /// </summary>
    public const string DUNGEON_WIN_EFFECT_EDITOR = "UIPrefabs/Battle/DungeonWinEffectConfig";
    /// <summary>
    /// This constant and the next three end in POUP while their paths end in Popup. A search for
    /// WIN_POPUP therefore finds none of the four, though LOSE_POPUP finds its counterpart below.
    /// Searching for DungeonWinPopup in the paths finds them all.
    /// </summary>
    public const string DUNGEON_WIN_POUP = "UIPrefabs/Battle/DungeonWinPopup";
    /// <summary>
    /// The boss, blood tower and tutorial win popups each have their own path beside the general
    /// one. Nothing here picks among them, so the caller has to choose the constant that fits the
    /// battle, and preloading one does not load the others.
    /// </summary>
    public const string BOSS_MODE_DUNGEON_WIN_POUP = "UIPrefabs/Battle/BossModeDungeonWinPopup";
    public const string BLOODTOWER_DUNGEON_WIN_POUP = "UIPrefabs/Battle/BloodTowerDungeonWinPopup";
    public const string TUTORIAL_DUNGEON_WIN_POUP = "UIPrefabs/Battle/TutorialDungeonWinPopup";
    public const string DUNGEON_LOSE_BY_TIME_EFFECT_EDITOR = "UIPrefabs/Battle/DungeonLoseEffectConfig";
    public const string DUNGEON_LOSE_POPUP = "UIPrefabs/Battle/DungeonLosePopup";
    public const string BOSS_APPEAR_CONFIG = "UIPrefabs/Battle/BossAppearConfig";
    public const string BOSS_NAME_POPUP = "UIPrefabs/Battle/BossNamePopup";
    public const string DUNGEON_START_CONTAINER = "UIPrefabs/Battle/DungeonStartContainer";
    public const string DUNGEON_MONSTER_NAVIGATOR = "UIPrefabs/Battle/MonsterNavigatorView";
    public const string DUNGEON_EFFECT_GO_VIEW = "UIPrefabs/Battle/DungeonEffectGoNextStageView";
    public const string DUNGEON_AETHER_RESOURCE_BAR = "UIPrefabs/Battle/AetherResourceBar";
    public const string BUTTON_SKILL_VIEW = "UIPrefabs/Battle/ButtonSkillView";
    /// <summary>
    /// Leads to ButtonSwitchWeapon in the Battle folder. BUTTON_SWAP_WEAPON is another template,
    /// ButtonSwapWeapon in the Equipment folder, so the two can't stand in for each other.
    /// </summary>
    public const string BUTTON_SWTICH_WEAPON = "UIPrefabs/Battle/ButtonSwitchWeapon";
    public const string MODIFIER_VIEW = "UIPrefabs/Battle/ModifierView";
    public const string SKILL_CHARGE_VIEW = "UIPrefabs/Battle/SkillChargeView";
    public const string STAR_CONDITION_VIEW = "UIPrefabs/Battle/DungeonStarConditionView";
    public const string BOSS_TRAIT_MODIFIER_VIEW = "UIPrefabs/Battle/BossTraitModifierView";

    public const string ARENA_SURRENDER_CONFIRM_POPUP = "UIPrefabs/NewArena/ArenaSurrenderConfirmPopup";
    public const string ARENA_RANK_VIEW = "UIPrefabs/NewArena/ArenaRankView";
    /// <summary>
    /// The arena's main popup is under a PVP name here, while its path and the constants around it
    /// say Arena. Searching the constants for ARENA misses it, and MY_RANK_VIEW below as well.
    /// </summary>
    public const string NEW_MAIN_PVP = "UIPrefabs/NewArena/ArenaPopup";
    public const string MY_RANK_VIEW = "UIPrefabs/NewArena/MyRankView";
    public const string ARENA_OPPOSITE_VIEW = "UIPrefabs/NewArena/ArenaBattleOppositeView";
    public const string ARENA_LEADERBOARD_VIEW = "UIPrefabs/NewArena/ArenaLeaderboardView";
    public const string ARENA_QUEST_VIEW = "UIPrefabs/NewArena/ArenaBattleQuestView";
    public const string ARENA_SHOP_ITEM_VIEW = "UIPrefabs/NewArena/ArenaShopItemView";
    public const string ARENA_REWARD_TAB_VIEW = "UIPrefabs/NewArena/ArenaRewardTabView";
    public const string ARENA_REWARD_POPUP = "UIPrefabs/NewArena/ArenaRewardPopup";
    public const string ARENA_REWARD_ITEM_VIEW = "UIPrefabs/NewArena/ArenaRewardItemView";
    /// <summary>
    /// GC is short for the GrandChampion of the path. This view has its own template beside the
    /// ordinary ArenaRewardItemView of the constant above.
    /// </summary>
    public const string ARENA_GC_REWARD_ITEM_VIEW = "UIPrefabs/NewArena/GrandChampionRewardItemView";
    public const string ARENA_INFO_POPUP = "UIPrefabs/NewArena/ArenaMatchingInfoPopup";
    /// <summary>
    /// The path shows that this is the popup for a finished battle, FinishArenaBattlePopup, which
    /// the constant's name leaves out.
    /// </summary>
    public const string ARENA_BATTLE_POPUP = "UIPrefabs/NewArena/FinishArenaBattlePopup";
    /// <summary>
    /// Differs from ARENA_REWARD_POPUP by more than a word: that one leads to ArenaRewardPopup,
    /// this one to ReceiveRewardArenaPopup. They are separate templates, so check which is meant
    /// before swapping them.
    /// </summary>
    public const string ARENA_RECEIVED_REWARD_POPUP = "UIPrefabs/NewArena/ReceiveRewardArenaPopup";
    public const string ARENA_BUY_TAG_POPUP = "UIPrefabs/NewArena/BuyArenaTagPopup";

    public const string MAIN_SCENE_POPUP = "UIPrefabs/Main/MainScenePopup";
    /// <summary>
    /// The path writes BackGround with a capital G, while the next one writes Background. C#
    /// compares strings by exact case, so copy each spelling as it stands instead of building one
    /// from the other.
    /// </summary>
    public const string MAIN_BACKGROUND_VIEW = "UIPrefabs/Main/MainSceneBackGround";
    public const string CHAR_SELECT_BACKGROUND_VIEW = "UIPrefabs/Main/CharacterSelectBackground";

    public const string NODE_INFO_POPUP = "UIPrefabs/WorldMap/NodeInfoPopup";
    public const string POTION_EQUIP_POPUP = "UIPrefabs/WorldMap/PotionEquipPopup";
    public const string WORLDMAP_POPUP = "UIPrefabs/WorldMap/WorldMapPopup";
    public const string WORLDMAP_NODE_VIEW = "UIPrefabs/WorldMap/WorldMapNodeView";

    public const string UPGRADE_SKILL_EQUIPMENT_POPUP = "UIPrefabs/EquipmentSkill/UpgradeSkillEquipmentPopup";

    public const string SET_EQUIPMENT_VIEW = "UIPrefabs/Equipment/SetEquipmentView";
    public const string INVENTORY_POPUP = "UIPrefabs/Equipment/InventoryPopup";
    public const string EQUIPMENT_VIEW = "UIPrefabs/Equipment/EquipmentView";
    public const string EQUIPMENT_COMPARE_POPUP = "UIPrefabs/Equipment/EquipmentComparePopup";
    public const string AUTO_EQUIP_EQUIPMENT_POPUP = "UIPrefabs/Equipment/AutoEquipEquipmentPopup";
    public const string EQUIPMENT_INFO_POPUP = "UIPrefabs/Equipment/EquipmentInfoPopup";
    public const string NEW_EQUIPMENT_CHARACTER_VIEW = "UIPrefabs/Equipment/NewEquipmentCharacterView";
    public const string SELL_EQUIPMENT_MATERIAL_POPUP = "UIPrefabs/Equipment/SellEquipmentMaterialPopup";
    public const string EQUIPMENT_MATERIAL_LOCATION_POPUP = "UIPrefabs/Equipment/EquipmentMaterialLocationPopup";
    public const string EQUIPMENT_MATERIAL_LOCATION_ITEM_VIEW = "UIPrefabs/Equipment/EquipmentMaterialLocationItemView";
    public const string SELECT_ALL_EQUIPMENT_POPUP = "UIPrefabs/Equipment/SelectAllEquipmentPopup";
    /// <summary>
    /// The constant says recycle and the path says Dissemble. Both words refer to the same popup,
    /// so look for both when tracing its uses.
    /// </summary>
    public const string RECYCLE_EQUIPMENT_POPUP = "UIPrefabs/Equipment/DissembleEquipmentPopup";
    public const string BUTTON_SWAP_WEAPON = "UIPrefabs/Equipment/ButtonSwapWeapon";
    public const string STAT_CHANGE_TOOLTIP_POPUP = "UIPrefabs/Equipment/StatChangeTooltipPopup";

    /// <summary>
    /// BASE_INVENTORY_ITEM and NEW_BASE_INVENTORY_ITEM lead to two different templates in this
    /// folder. Changing the one leaves users of the other as they were.
    /// </summary>
    public const string BASE_INVENTORY_ITEM = "UIPrefabs/Inventory/BaseInventoryItemView";
    public const string INVENTORY_MATERIAL = "UIPrefabs/Inventory/InventoryMaterial";
    /// <summary>
    /// Tab views for settings, the leaderboard, the season promo, the shop and arcana sit in the
    /// Inventory folder beside those for equipment. The folder therefore doesn't tell which screen
    /// a tab belongs to. NEWS_TAB_VIEW, by contrast, is in the folder of its own popup.
    /// </summary>
    public const string BASE_TAB_VIEW = "UIPrefabs/Inventory/BaseTabView";
    public const string EQM_TAB_VIEW = "UIPrefabs/Inventory/EQMTabView";
    public const string EQM_SUB_TAB_VIEW = "UIPrefabs/Inventory/EQMSubTabView";
    public const string SETTING_TAB_VIEW = "UIPrefabs/Inventory/SettingTabView";
    public const string LEADERBOARD_TAB_VIEW = "UIPrefabs/Inventory/LeaderboardTabView";
    public const string SEASONPROMO_TAB_VIEW = "UIPrefabs/Inventory/SeasonPromoTabView";
    public const string STYLE_WEAPON_TAB_VIEW = "UIPrefabs/Inventory/StyleWeaponTabView";
    public const string ARCANA_TAB_VIEW = "UIPrefabs/Inventory/ArcanaTabView";
    public const string NEW_BASE_INVENTORY_ITEM = "UIPrefabs/Inventory/NewBaseInventoryItemView";
    public const string SHORTCUT_FIND_ITEM = "UIPrefabs/Inventory/ShortcutFindItem";
    public const string SHOP_TAB_VIEW = "UIPrefabs/Inventory/ShopTabView";

    public const string NEWS_TAB_VIEW = "UIPrefabs/News/NewsTabView";
    public const string NEWS_POPUP = "UIPrefabs/News/NewsPopup";
    public const string NEWS_EVENT_POPUP = "UIPrefabs/News/NewsEventPopup";

    /// <summary>
    /// These three paths write the folder as equipment in lower case, unlike the Equipment paths
    /// above. The case is part of the key: the set of finished items in BasePreloadAsset, for one,
    /// would treat equipment/SkillView and Equipment/SkillView as two things. Change the case only
    /// together with whatever the path must match.
    /// </summary>
    public const string SKILL_VIEW = "UIPrefabs/equipment/SkillView";
    public const string SKILL_VIEW_EQUIPMENT_VIEW = "UIPrefabs/equipment/SkillViewEquipmentView";
    public const string SKILL_VIEW_ICON_EQUIPMENT_VIEW = "UIPrefabs/equipment/SkillViewIconEquipmentView";

    public const string SKILL_BUFF_VIEW = "UIPrefabs/Buff/SkillBuffView";
    public const string SKILL_BUFF_MINI_VIEW = "UIPrefabs/Buff/SkillBuffMiniView";

    public const string SUB_STATS_ITEM_VIEW = "UIPrefabs/SubStats/SubStatsItemView";
    public const string SUB_STATS_CONTAINER = "UIPrefabs/SubStats/SubStatsContainer";

    /// <summary>
    /// Misc gathers popups, buttons, tickets and item views used under many headings, so the folder
    /// says little about the owner of a template. Some constants further down, such as
    /// AD_BREAK_POPUP and STORE_POPUP, lead here as well.
    /// </summary>
    public const string CONFIRM_CONSUME_RESOURCES_POPUP = "UIPrefabs/Misc/ConfirmConsumeResourcesPopup";
    public const string BLACK_MASK_POPUP = "UIPrefabs/Misc/BlackMaskPopup";
    public const string TOP_MASK_POPUP = "UIPrefabs/Misc/TopMaskPopup";
    public const string USER_RESOURCES_VIEW = "UIPrefabs/Misc/UserResourcesView";
    public const string LEVEL_UP_POPUP = "UIPrefabs/Misc/LevelUpPopup";
    public const string TOOLTIP_POPUP = "UIPrefabs/Misc/TooltipPopup";
    public const string CONFIRM_POPUP = "UIPrefabs/Misc/ConfirmPopup";
    public const string VIEW_AD_CONFIRM_POPUP = "UIPrefabs/Misc/ConfirmViewAdPopup";
    public const string MERGE_CONFIRM_POPUP = "UIPrefabs/Misc/MergeConfirmPopup";
    /// <summary>
    /// The second letter of this constant is a small L, as is the last letter of LABEl in
    /// BUTTON_WITH_LABEl and BUTTON_WITH_LABEl2. C# names are case-sensitive, so typing them in
    /// capitals does not compile.
    /// </summary>
    public const string BlOODTOWER_CONFIRM_POPUP = "UIPrefabs/Misc/BloodTowerConfirmPopup";
    public const string SIMPLEMESSAGE_POPUP = "UIPrefabs/Misc/SimpleMessagePopup";
    public const string SETTING_POPUP = "UIPrefabs/Misc/SettingPopup";
    public const string SETTING_POPUP_ITEM_VIEW = "UIPrefabs/Misc/SettingPopupItemView";
    public const string SAVELOAD_SETTING_POPUP_ITEM_VIEW = "UIPrefabs/Misc/SaveLoadSettingPopupItemView";
    public const string GIFT_CODE_POPUP = "UIPrefabs/Misc/GiftCodePopup";
    public const string SUGGEST_FIRST_LOGIN_POPUP = "UIPrefabs/Misc/SuggestFirstLoginPopup";
    public const string REWARD_POPUP = "UIPrefabs/Misc/RewardPopup";
    public const string CHANGE_DISPLAY_NAME_POPUP = "UIPrefabs/Misc/ChangeDisplayNamePopup";
    public const string DEV_TOOL_POPUP = "UIPrefabs/Misc/DevToolPopup";
    public const string DEV_TOOL_INGAME_POPUP = "UIPrefabs/Misc/DevToolIngamePopup";
    public const string ASK_FOR_FEEDBACK_POPUP = "UIPrefabs/Misc/AskForFeedbackPopup";
    public const string BUTTON_WITH_LABEl = "UIPrefabs/Misc/ButtonWithLabel";
    public const string BUTTON_WITH_LABEl2 = "UIPrefabs/Misc/ButtonWithLabel2";
    public const string BUTTON_WITH_LABEL_ACTIVE = "UIPrefabs/Misc/ButtonWithLabelActive";
    public const string BUTTON_WITH_PRICE = "UIPrefabs/Misc/ButtonWithPrice";
    /// <summary>
    /// The number belongs to the template's name and is no index: BUTTON_WITH_PRICE,
    /// BUTTON_WITH_PRICE2 and BUTTON_WITH_PRICE3 are three separate paths. No constant ends in 1,
    /// so a name built by counting from 1 would miss the first.
    /// </summary>
    public const string BUTTON_WITH_PRICE2 = "UIPrefabs/Misc/ButtonWithPrice2";
    public const string BUTTON_WITH_PRICE3 = "UIPrefabs/Misc/ButtonWithPrice3";
    /// <summary>
    /// This path is also the beginning of ITEM_VIEW_ICON's path. Compare whole paths, since a
    /// StartsWith test for ItemView would accept ItemViewIcon too.
    /// </summary>
    public const string ITEM_VIEW = "UIPrefabs/Misc/ItemView";
    /// <summary>
    /// Ends in AdsFreeRewardItemView, just as ADS_FREE_ITEM_VIEW does further down, but this one is
    /// in Misc and that one in AdsFreeReward. The last part of a path is therefore not unique, and
    /// a cache or lookup has to use the whole path as its key.
    /// </summary>
    public const string AD_FREE_REWARD_ITEM_VIEW = "UIPrefabs/Misc/AdsFreeRewardItemView";
    public const string ITEM_VIEW_ICON = "UIPrefabs/Misc/ItemViewIcon";
    public const string CURRENCY_MODIFIER_CONTAINER = "UIPrefabs/Misc/CurrencyModifierContainer";
    public const string SKILL_TOOLTIP_POPUP = "UIPrefabs/Misc/SkillTooltipPopup";
    public const string INVENTORY_FILTER_VIEW = "UIPrefabs/Misc/InventoryFilterView";
    public const string ITEM_TOOLTIP_POPUP = "UIPrefabs/Misc/ItemTooltipPopup";
    public const string MULTIPLE_ITEM_TOOLTIP_POPUP = "UIPrefabs/Misc/MultipleItemTooltipPopup";
    public const string ACHIEVEMENT_UNLOCK_NOTIFY_POPUP = "UIPrefabs/Misc/AchievementUnlockNotifyPopup";
    public const string BUTTON_LOCK_EQUIPMENT = "UIPrefabs/Misc/ButtonLockEquipment";
    public const string UNLOCK_NEW_DIFFICULTY_POPUP = "UIPrefabs/Misc/UnlockNewDifficultyPopup";
    public const string DIFFICULTY_SELECTION_VIEW = "UIPrefabs/Misc/DifficultySelectionView";
    public const string DIFFICULTY_SELECTION_VIEW_DROPDOWN = "UIPrefabs/Misc/DifficultySelectionViewDropDown";
    public const string COMMON_BUTTON_CONTAINER = "UIPrefabs/Misc/CommonButtonContainer";
    public const string MISSION_BUTTON_CONTAINER = "UIPrefabs/Misc/MissionButtonContainer";
    public const string USER_INPUT_PRESET_VIEW = "UIPrefabs/Misc/UserInputPresetView";
    /// <summary>
    /// WaitingResponsePopupTemplate.Path holds the same text on its own, and its Template attribute
    /// carries that copy. The two constants are not linked, so change them together, or callers of
    /// this one will ask for a path under which that template is not registered.
    /// </summary>
    public const string WAITING_RESPONSE_POPUP = "UIPrefabs/Misc/WaitingResponsePopup";
    public const string USER_DATA_COMPARER_POPUP = "UIPrefabs/Misc/UserDataComparePopup";
    public const string USER_DATA_COMPARER_ITEM_VIEW = "UIPrefabs/Misc/UserDataCompareItemView";
    public const string AVATAR_CONTAINER = "UIPrefabs/Misc/AvatarContainer";
    public const string AVATAR_CONTAINER_CIRCLE = "UIPrefabs/Misc/AvatarContainerCircle";
    public const string HELP_POPUP = "UIPrefabs/Misc/GeneralHelpPopup";
    public const string BUFF_TOOLTIP = "UIPrefabs/Misc/BuffTooltipPopup";
    public const string ITEM_DAILY_LOGIN_VIEW = "UIPrefabs/Misc/ItemDailyLogin";
    public const string ARENACOIN_TICKET_VIEW = "UIPrefabs/Misc/ArenaCoinTicketView";
    /// <summary>
    /// The path ends in PopUp with a capital U, as does VANTLE_TICKET_FULL_POPUP, while the
    /// neighbouring paths end in Popup. The constant has no POPUP in its name, although what it
    /// leads to is one.
    /// </summary>
    public const string BONUS_EQUIPMENT_INFO = "UIPrefabs/Misc/BonusEquipmentPopUp";
    public const string SUCCESS_EVOLVE_POPUP = "UIPrefabs/Misc/EvolveSuccessPopup";
    public const string INFO_POPUP = "UIPrefabs/Misc/InfoPanelPopup";
    public const string VANTLE_TICKET_FULL_POPUP = "UIPrefabs/Misc/VantleTicketFullPopUp";
    /// <summary>
    /// Essence and catalyst tickets each come in attack, defence and health variants, which makes 2
    /// x 3 = 6 paths. A new kind or stat needs its own constants here, since no code derives these
    /// paths from a pattern.
    /// </summary>
    public const string ESSENCE_ATK_TICKET_VIEW = "UIPrefabs/Misc/EssenceAtkTicketView";
    public const string ESSENCE_DEF_TICKET_VIEW = "UIPrefabs/Misc/EssenceDefTicketView";
    public const string ESSENCE_HP_TICKET_VIEW = "UIPrefabs/Misc/EssenceHpTicketView";
    public const string CATALYST_ATK_TICKET_VIEW = "UIPrefabs/Misc/CatalystAtkTicketView";
    public const string CATALYST_DEF_TICKET_VIEW = "UIPrefabs/Misc/CatalystDefTicketView";
    public const string CATALYST_HP_TICKET_VIEW = "UIPrefabs/Misc/CatalystHpTicketView";
    /// <summary>
    /// The login popup of the title scene is in Misc. TITLE_SCENE_POPUP, in the Title folder, is
    /// the scene's own popup, and LOGIN_POPUP, in the Login folder, is a third one.
    /// </summary>
    public const string TITLE_LOGIN_POPUP = "UIPrefabs/Misc/TitleSceneLoginPopup";
    public const string ADS_INTER_SETTING_POPUP = "UIPrefabs/Misc/AdsInterstitialSettingPopup";
    public const string DUNGEON_REWARD_ITEM_VIEW = "UIPrefabs/Misc/DungeonRewardItemView";
    public const string SUBSCRIPTION_ITEM_VIEW = "UIPrefabs/Misc/SubscriptionItemView";

    public const string TUTORIAL_POPUP = "UIPrefabs/Tutorials/TutorialPopup";
    /// <summary>
    /// Leads to a template called TextAnchor, a name which neither the constant nor the popup above
    /// suggests. Search for the path to find where it is built.
    /// </summary>
    public const string TUTORIAL_HOME = "UIPrefabs/Tutorials/TextAnchor";

    /// <summary>
    /// The tutorial's dialog comes from the Dialog folder, so something that goes through Tutorials
    /// by folder, such as a preload list, would leave it out.
    /// </summary>
    public const string TUTORIAL_DIALOG = "UIPrefabs/Dialog/DialogPopup";

    /// <summary>
    /// The folder is written misc in lower case here and Misc elsewhere. As with the equipment
    /// paths above, the two spellings are different strings to C#.
    /// </summary>
    public const string FEATURE_UNLOCK_POPUP = "UIPrefabs/misc/FeatureUnlockPopup";

    public const string STAMINA_TICKET_VIEW = "UIPrefabs/Stamina/StaminaTicketView";
    public const string STAMINA_BUY_KEY_POPUP = "UIPrefabs/Stamina/BuyStaminaKeyPopup";

    /// <summary>
    /// Ticket views are spread over several folders: this group is in Ticket, while others are in
    /// Misc, Stamina, NewBloodTower, Pet and RecurringEvent. Code that needs all of them has to
    /// list the constants, since one folder prefix won't cover them.
    /// </summary>
    public const string BLOOD_TICKET_VIEW = "UIPrefabs/Ticket/BloodTicketView";
    public const string SOUL_TICKET_VIEW = "UIPrefabs/Ticket/SoulTicketView";
    public const string VANTLE_TICKET_VIEW = "UIPrefabs/Ticket/VantleTicketView";
    public const string GOLDEN_CARD_TICKET_VIEW = "UIPrefabs/Ticket/GoldenCardTicketView";
    public const string BOSS_KEY_TICKET_VIEW = "UIPrefabs/Ticket/BossKeyTicketView";
    public const string ARENA_TAG_TICKET_VIEW = "UIPrefabs/Ticket/ArenaTagTicketView";
    public const string WING_TOKEN_TICKET_VIEW = "UIPrefabs/Ticket/WingTokenTicketView";

    public const string BLOOD_TOWER_TICKET_VIEW = "UIPrefabs/NewBloodTower/BloodTowerTicketView";
    public const string NEW_BLOODTOWER_POPUP = "UIPrefabs/NewBloodTower/NewBloodTowerPopup";
    public const string NEW_BLOODTOWER_FLOOR_VIEW = "UIPrefabs/NewBloodTower/NewBloodTowerFloorView";
    public const string NEW_BLOODTOWER_ROOM_NODE_VIEW = "UIPrefabs/NewBloodTower/NewBloodTowerRoomNode";
    public const string NEW_BLOODTOWER_SELECT_BUFF_POPUP = "UIPrefabs/NewBloodTower/SelectBuffBloodTowerPopup";
    public const string BLOODTOWER_BUY_TICKET_POPUP = "UIPrefabs/NewBloodTower/BuyBloodTowerTicketPopup";

    public const string AEON_NECTAR_TICKET_VIEW = "UIPrefabs/Pet/AeonNectarTicketView";
    public const string AEON_OCULUS_TICKET_VIEW = "UIPrefabs/Pet/AeonOculusTicketView";
    public const string PET_POPUP = "UIPrefabs/Pet/PetPopup";
    public const string PET_INFO_POPUP = "UIPrefabs/Pet/PetInfoPopup";

    public const string TITLE_SCENE_POPUP = "UIPrefabs/Title/TitleScenePopup";

    public const string DUNGEON_SELECTOR_GENERATE_EQUIPMENT_POPUP = "UIPrefabs/DungeonSelector/DungeonSelectorGenerateEquipmentPopup";
    public const string DUNGEON_SELECTOR_DEVELOPER_CHARACTER_VIEW = "UIPrefabs/DungeonSelector/DeveloperCharacterView";

    public const string SHOP_CARD_RATE_POPUP = "UIPrefabs/Shop/ShopCardRatePopup";
    /// <summary>
    /// The ending TAB_COMPLEX or TAB_SINGLE stands at the front in the path, as ComplexShopTabView
    /// and SingleShopTabView. Many shop constants turn the words round like this, for example
    /// SHOP_AD_ITEM_VIEW and AdShopItemView.
    /// </summary>
    public const string SHOP_TAB_COMPLEX = "UIPrefabs/Shop/ComplexShopTabView";
    public const string SHOP_TAB_SINGLE = "UIPrefabs/Shop/SingleShopTabView";
    public const string SHOP_GRID_MAPPING_TAB_TO_ITEM = "UIPrefabs/Shop/GridShopMappingTabToItemView";
    public const string PASS_SHOP_LAYOUT_CONTROLLER = "UIPrefabs/Shop/PassShopLayoutController";
    public const string PASS_SHOP_ITEM_VIEW = "UIPrefabs/Shop/PassShopItemView";
    public const string SHOP_AD_ITEM_VIEW = "UIPrefabs/Shop/AdShopItemView";
    public const string SHOP_FREE_ITEM_VIEW = "UIPrefabs/Shop/FreeShopItemView";
    public const string SHOP_SOUL_ITEM_VIEW = "UIPrefabs/Shop/SoulShopItemView";
    public const string SHOP_BLOOD_ITEM_VIEW = "UIPrefabs/Shop/BloodShopItemView";
    public const string SHOP_MONEY_ITEM_VIEW = "UIPrefabs/Shop/MoneyShopItemView";
    public const string UNLOCK_LEVEL_PASS_POPUP = "UIPrefabs/Shop/UnlockLevelPassPopup";
    public const string SHOP_RESOURCE_POPUP = "UIPrefabs/Shop/ShopResourcePopup";
    public const string SHOP_ARENA_POPUP = "UIPrefabs/Shop/ShopArenaPopup";
    public const string SHOP_VENDOR_POPUP = "UIPrefabs/Shop/ShopVendorPopup";
    public const string SHOP_VENDOR_ITEM_VIEW = "UIPrefabs/Shop/ShopVendorItemView";
    public const string SHOP_VENDOR_REFRESH_CONFIRM_POPUP = "UIPrefabs/Shop/ShopVendorRefreshConfirmPopup";
    /// <summary>
    /// The card shop is called Arcana in its paths: this popup is ArcanaCardPopup, and
    /// SHOP_CARD_BUY_MORE_TOKEN_POPUP leads to BuyArcanaTokenPopup. SHOP_CARD_RATE_POPUP keeps the
    /// word ShopCard, so neither word finds them all.
    /// </summary>
    public const string SHOP_CARD_POPUP = "UIPrefabs/Shop/ArcanaCardPopup";
    public const string CARD_SHOP_BOUGHT_POPUP = "UIPrefabs/Shop/CardShopBoughtPopup";
    public const string SHOP_ARENA_ITEM_VIEW = "UIPrefabs/Shop/ShopArenaItemView";
    /// <summary>
    /// The constant speaks of an item view, but the path leads to a tooltip popup,
    /// ShopArenaToolTipPopup. LOGIN_REWARD_ITEM_VIEW is alike and leads to DailyLoginTooltipPopup.
    /// </summary>
    public const string SHOP_ARENA_REWARD_ITEM_VIEW = "UIPrefabs/Shop/ShopArenaToolTipPopup";
    public const string SHOP_TOOLTIP_POPUP = "UIPrefabs/Shop/ShopTooltipPopup";
    public const string SHOP_CARD_BUY_MORE_TOKEN_POPUP = "UIPrefabs/Shop/BuyArcanaTokenPopup";

    public const string LOGIN_REWARD_VIEW = "UIPrefabs/DailyLogin/DailyLoginClaimRewardView";
    public const string LOGIN_REWARD_ITEM_VIEW = "UIPrefabs/DailyLogin/DailyLoginTooltipPopup";
    public const string NEW_DAILY_LOGIN_SEPARTE_POPUP = "UIPrefabs/DailyLogin/NewDailyLoginSeparatePopup";
    public const string SUBSCRIPTION_POPUP = "UIPrefabs/DailyLogin/DailyRewardSubscriptionPopup";

    /// <summary>
    /// From here on some paths start with Effect/Effect_UI instead of UIPrefabs. Code that
    /// recognises templates by the UIPrefabs prefix would pass these over.
    /// </summary>
    public const string PARTICLE_RUN_AROUND_FX = "Effect/Effect_UI/ParticleRunAroundFx";

    /// <summary>
    /// The bundle and the pack share one path, so a change to that template shows in both. For
    /// BasePreloadAsset they are one item: once CardPack has been taken from the queue under either
    /// constant, adding the other is ignored. Added twice before that, it is queued and loaded
    /// twice. A switch can't have both as cases, since their values are equal.
    /// </summary>
    public const string SHOP_DRAW_CARD_BUNDLE = "Effect/Effect_UI/Misc/Shop/CardPack/CardPack";
    public const string SHOP_DRAW_CARD_PACK = "Effect/Effect_UI/Misc/Shop/CardPack/CardPack";
    public const string SHOP_DRAW_CARD_SINGLE = "Effect/Effect_UI/Misc/Shop/CardPack/CardSingle";

    /// <summary>
    /// Low, high and core cards have one template each, and the caller picks by the card's kind.
    /// The REPLACE constant below is no fourth kind of card in this folder but a light effect,
    /// CardLightShine, one folder deeper.
    /// </summary>
    public const string SHOP_DRAW_SELECTABLE_CARD_LOW = "Effect/Effect_UI/Misc/Shop/Card/CardLow";
    public const string SHOP_DRAW_SELECTABLE_CARD_HIGH = "Effect/Effect_UI/Misc/Shop/Card/CardHigh";
    public const string SHOP_DRAW_SELECTABLE_CARD_CORE = "Effect/Effect_UI/Misc/Shop/Card/CardCore";

    public const string SHOP_DRAW_SELECTABLE_CARD_REPLACE = "Effect/Effect_UI/Misc/Shop/Card/Card_Effect/CardLightShine";

    public const string ACHIEVEMENT_POPUP = "UIPrefabs/Achievement/AchievementPopup";
    public const string ACHIEVEMENT_ROW_VIEW = "UIPrefabs/Achievement/AchievementRowView";
    public const string BIG_QUEST_VIEW = "UIPrefabs/Achievement/BigQuestView";

    public const string NEW_BOSS_MODE_TRIAL_POPUP = "UIPrefabs/NewBossMode/NewBossModeTrialPopup";
    public const string NEW_BOSS_MODE_SELECT_LEVEL_POPUP = "UIPrefabs/NewBossMode/NewBossModeSelectLevelPopup";
    public const string NEW_BOSS_MODE_TRIAL_ITEM_VIEW = "UIPrefabs/NewBossMode/NewBossModeTrialItemView";
    public const string NEW_BOSS_MODE_TAG_REWARD_MULTIPLY = "UIPrefabs/NewBossMode/NewBossModeTagRewardMultiply";
    public const string NEW_BOSS_MODE_LEVEL_SELECT = "UIPrefabs/NewBossMode/NewBossModeLevelSelect";
    /// <summary>
    /// The constant calls the item an entry key and the path calls it a boss ticket.
    /// BOSS_KEY_TICKET_VIEW above uses both words.
    /// </summary>
    public const string BOSS_MODE_BUY_ENTRY_KEY_POPUP = "UIPrefabs/NewBossMode/BuyBossTicketPopup";

    public const string LOGIN_POPUP = "UIPrefabs/Login/LoginPopup";
    public const string LINK_PROVIDER_ITEM_VIEW = "UIPrefabs/Login/LinkProviderItemView";

    public const string BLOOD_TOWER_PASS_POPUP = "UIPrefabs/PassCommon/BloodTower/BloodTowerPassPopup";
    public const string BLOOD_TOWER_PASS_ROW_ITEM_VIEW = "UIPrefabs/PassCommon/BloodTower/BloodTowerPassRowItemView";
    /// <summary>
    /// The constant says purchase where the path says Buy, and PURCHASE_LEVEL_BATTLE_PASS_POPUP
    /// does the same for the battle pass. The two passes have separate popups in separate folders.
    /// </summary>
    public const string PURCHASE_LEVEL_BLOOD_TOWER_PASS_POPUP = "UIPrefabs/PassCommon/BloodTower/BuyLevelBloodTowerPassPopup";
    public const string UNLOCK_BLOOD_TOWER_PASS_POPUP = "UIPrefabs/PassCommon/BloodTower/UnlockBloodTowerPassPopup";
    public const string BLOOD_TOWER_PASS_QUEST_ITEM_VIEW = "UIPrefabs/PassCommon/BloodTower/BloodTowerPassQuestItemView";

    public const string NEW_COSTUME_POPUP = "UIPrefabs/Costume/NewCostumePopup";
    public const string COSTUME_TAB_VIEW = "UIPrefabs/Costume/CostumeTabView";
    /// <summary>
    /// Pack and equipment views lead to templates ending in WrapItem, while the product view below
    /// ends in ItemView. The endings follow no single pattern, so a path can't be worked out from
    /// its constant.
    /// </summary>
    public const string COSTUME_PACK_VIEW = "UIPrefabs/Costume/CostumePackWrapItem";
    public const string COSTUME_EQUIPMENT_VIEW = "UIPrefabs/Costume/CostumeEquipmentWrapItem";
    public const string COSTUME_PRODUCT_VIEW = "UIPrefabs/Costume/CostumeProductItemView";
    public const string COSTUME_ROW_VIEW = "UIPrefabs/Costume/CostumeRowView";
    public const string COSTUME_INFO_POPUP = "UIPrefabs/Costume/CostumeInfoPopup";
    public const string COSTUME_TOOLTIP_POPUP = "UIPrefabs/Costume/CostumeTooltipPopup";

    public const string STORYBOARD_POPUP = "UIPrefabs/Storyboard/StoryboardPopup";
    public const string STORYBOARD_CONDITION_POPUP = "UIPrefabs/Storyboard/StoryboardConditionPopup";

    public const string CHARACTER_SELECTION_POPUP = "UIPrefabs/CharacterSelection/CharacterSelectionPopup";
    public const string CHARACTER_SELECTION_TAB_CHARACTER_VIEW = "UIPrefabs/CharacterSelection/TabCharacterView";

    /// <summary>
    /// New is the last word of this path and is part of the key. The same path without it is a
    /// different string and has no constant here.
    /// </summary>
    public const string FIRST_PURCHASE_POPUP = "UIPrefabs/FirstPurchase/FirstPurchasePopupNew";
    public const string OFFER_PURCHASE_POPUP = "UIPrefabs/FirstPurchase/OfferPackPopup";

    public const string ADS_FREE_REWARD_POPUP = "UIPrefabs/AdsFreeReward/AdsFreeRewardPopup";
    public const string ADS_FREE_ITEM_VIEW = "UIPrefabs/AdsFreeReward/AdsFreeRewardItemView";
    public const string ADS_FREE_REWARD_TIER_RATE_POPUP = "UIPrefabs/AdsFreeReward/AdsFreeRewardTierRatePopup";
    public const string ADS_FREE_REWARD_LEVEL_UP_POPUP = "UIPrefabs/AdsFreeReward/TierRateLevelUpPopup";

    public const string AD_BREAK_POPUP = "UIPrefabs/Misc/AdBreakPopup";
    public const string STORE_POPUP = "UIPrefabs/Misc/StorePopup";
    public const string REMOVE_ADS_POPUP = "UIPrefabs/RemoveAdsPack/RemoveAdsPopup";

    public const string ALL_CHARACTERS_BUNDLE = "UIPrefabs/AllCharactersBundle/AllCharactersPopup";

    /// <summary>
    /// The 2 stands in the constant's name alone. The path differs by folder and by popup,
    /// CharactersBundle/CharactersBundlePopup against AllCharactersBundle/AllCharactersPopup, so
    /// adding a 2 to the first path does not give this one.
    /// </summary>
    public const string ALL_CHARACTERS_BUNDLE2 = "UIPrefabs/CharactersBundle/CharactersBundlePopup";

    public const string CREDIT_POPUP = "UIPrefabs/Credit/CreditPopup";

    public const string BATTLE_PASS_POPUP = "UIPrefabs/BattlePass/BattlePassPopup";
    public const string BATTLE_PASS_ROW_VIEW = "UIPrefabs/BattlePass/BattlePassRowView";
    public const string BATTLE_PASS_QUEST_TAB_VIEW = "UIPrefabs/BattlePass/BattlePassQuestTabView";
    public const string BATTLE_PASS_QUEST_ITEM_VIEW = "UIPrefabs/BattlePass/BattlePassQuestItemView";
    public const string PANEL_BATTLE_PASS_POPUP = "UIPrefabs/BattlePass/PanelBattlePassPopup";
    public const string PURCHASE_LEVEL_BATTLE_PASS_POPUP = "UIPrefabs/BattlePass/BuyLevelBattlePassPopup";

    public const string EVENT_7_DAY_QUEST_VIEW = "UIPrefabs/Event7Day/Event7DayQuestView";
    public const string EVENT_7_DAY_DEAL_VIEW = "UIPrefabs/Event7Day/Event7DayDealView";
    public const string EVENT_7_DAY_BUTTON = "UIPrefabs/Event7Day/Event7DayButton";
    public const string EVENT_7_DAY_POPUP = "UIPrefabs/Event7Day/Event7DayPopup";
    public const string EVENT_7_DAY_TREASURE_ITEM_VIEW = "UIPrefabs/Event7Day/Event7DayTreasureItemView";
    public const string EVENT_7_DAY_TAB_VIEW = "UIPrefabs/Event7Day/Event7DayTabView";

    public const string ALL_EVENT_POPUP = "UIPrefabs/RecurringEvent/AllEventPopup";
    public const string RECURRING_EVENT_POPUP = "UIPrefabs/RecurringEvent/RecurringEventPopup";
    /// <summary>
    /// The short name EVENT_TAB_VIEW belongs to the recurring events. The seven-day event has a tab
    /// view of its own in EVENT_7_DAY_TAB_VIEW.
    /// </summary>
    public const string EVENT_TAB_VIEW = "UIPrefabs/RecurringEvent/RecurringEventTabView";
    public const string RECURRING_EVENT_CHALLENGE_VIEW = "UIPrefabs/RecurringEvent/RecurringEventChallengeView";
    public const string RECURRING_EVENT_SPIN_TICKET_VIEW = "UIPrefabs/RecurringEvent/RecurringEventSpinTicketView";
    public const string RECURRING_EVENT_TOKEN_TICKET_VIEW = "UIPrefabs/RecurringEvent/RecurringEventTokenTicketView";
    public const string RECURRING_EVENT_SHOP_BUNDLE = "UIPrefabs/RecurringEvent/RecurringEventShopBundleView";
    public const string RECURRING_EVENT_SHOPITEM_VIEW = "UIPrefabs/RecurringEvent/RecurringEventShopItemView";
    /// <summary>
    /// The chest's grade follows an underscore in the path, Bronze, Silver or Gold, and is written
    /// in capitals in the constant. The three are independent templates, so another grade needs
    /// both a template and a constant.
    /// </summary>
    public const string RECURRING_EVENT_CHESTITEM_VIEW_BRONZE = "UIPrefabs/RecurringEvent/RecurringEventChestItemView_Bronze";
    public const string RECURRING_EVENT_CHESTITEM_VIEW_SILVER = "UIPrefabs/RecurringEvent/RecurringEventChestItemView_Silver";
    public const string RECURRING_EVENT_CHESTITEM_VIEW_GOLD = "UIPrefabs/RecurringEvent/RecurringEventChestItemView_Gold";
    public const string RECURRING_EVENT_SPINITEM_VIEW = "UIPrefabs/RecurringEvent/RecurringEventSpinItemView";
    public const string RECURRING_EVENT_BUY_ITEM_POPUP = "UIPrefabs/RecurringEvent/RecurringEventBuyItemScrollPopup";
    public const string RECURRING_EVENT_SHOW_ALL_REWARD_POPUP = "UIPrefabs/RecurringEvent/RecurringEventShowAllRewardPopup";
    /// <summary>
    /// The lock screen and the request to update sound general, but both have their templates in
    /// the RecurringEvent folder. Moving or dropping that folder would take them along.
    /// </summary>
    public const string LOCK_SCREEN_POPUP = "UIPrefabs/RecurringEvent/LockScreenPopup";
    public const string UPDATE_NEW_VERSION_POPUP = "UIPrefabs/RecurringEvent/UpdateNewVersionPopup";
    public const string RECURRING_EVENT_LEADERBOARD_POPUP = "UIPrefabs/RecurringEvent/RecurringEventLeaderboardPopup";
    public const string RECURRING_EVENT_LEADERBOARD_ITEM_VIEW = "UIPrefabs/RecurringEvent/RecurringEventLeaderboardItemView";
    public const string RARITY_ITEM_VIEW_WRAP = "UIPrefabs/RecurringEvent/RarityItemViewWrap";
    public const string HIGHLIGHT_UNIQUE_ITEM_POPUP = "UIPrefabs/RecurringEvent/HighlightUniqueItemPopup";
    public const string RANKING_REWARD_POPUP = "UIPrefabs/RecurringEvent/RankingRewardPopup";
    public const string RANKING_REWARD_ROW = "UIPrefabs/RecurringEvent/RankingRewardRow";
    public const string EVENT_CHALLENGE_POPUP = "UIPrefabs/RecurringEvent/EventChallengePopup";
    public const string SALE_OFF_BONUS_POPUP = "UIPrefabs/RecurringEvent/SaleOffBonusPopup";
    public const string SALE_OFF_BONUS_CHEST_COMMON = "UIPrefabs/RecurringEvent/SaleOffBonusChest_Common";
    public const string EVENT_CHALLENGE_CHEST_VIEW = "UIPrefabs/RecurringEvent/EventChallengeChestView";
    public const string EVENT_CHALLENGE_QUEST_VIEW = "UIPrefabs/RecurringEvent/EventChallengeQuestView";

    public const string LOBBY_ANNOUNCEMENT_POPUP = "UIPrefabs/LobbyAnnouncements/LobbyAnnouncementPopup";

    /// <summary>
    /// The check-in event's popup is followed by three templates for a day's reward: a normal day,
    /// a big day and today. Nothing here says which wins when today is also a big day, so that
    /// order is for the calling code to settle.
    /// </summary>
    public const string CHECK_IN_EVENT_POPUP = "UIPrefabs/CheckInEvent/CheckInEventPopup";
    public const string NORMAL_DAY_REWARD = "UIPrefabs/CheckInEvent/NormalDayReward";
    public const string BIG_DAY_REWARD = "UIPrefabs/CheckInEvent/BigDayReward";
    public const string TODAY_REWARD = "UIPrefabs/CheckInEvent/TodayReward";

    public const string EVENT_COMMUNITY_POPUP = "UIPrefabs/EventCommunity/EventCommunityPopup";

    public const string MAIL_BOX_ITEM_VIEW = "UIPrefabs/MailBox/MailBoxItemView";
    public const string MAIL_BOX_POPUP = "UIPrefabs/MailBox/MailBoxPopup";

    // Folders: the caller adds a name.
    public const string ENHANCE_FX = "Effect/Effect_UI/Prefab/Forge/";
    /// <summary>
    /// This is the one value that begins with UI/ instead of UIPrefabs/ or Effect/. The slash at
    /// the end is needed because a name is joined straight on: without it, Prefab and a name X
    /// would become PrefabX.
    /// </summary>
    public const string TREASURE_CHEST = "UI/TreasureChest/Prefab/";
    /// <summary>
    /// The same folder holds FIRST_PURCHASE_POPUP and OFFER_PURCHASE_POPUP: with
    /// FirstPurchasePopupNew appended, this gives exactly the former's path. Used alone it names no
    /// template, so it must not go to LoadAssetsPath without a name.
    /// </summary>
    public const string FIRST_PURCHASE_SALE_ITEM_PATH = "UIPrefabs/FirstPurchase/";
}

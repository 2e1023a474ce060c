namespace Vitrail.Lobby;

[Template(AssetPaths.COMMON_BUTTON_CONTAINER)]
internal sealed class CommonButtonContainerTemplate : ITemplate
{
    public SceneObject Build(string path) => Make("CommonButtonContainer");

    public static SceneObject Make(string name) =>
        Kit.Row(
                name,
                Kit.FeatureButton(
                    "btnEquipment",
                    "BTN_INVENTORY",
                    "bag",
                    new MainSceneInventoryNotify(),
                    Kit.Reminder("remindInventory", new RemindClickInventory(), "Equip New Item")
                ),
                Kit.FeatureButton("btnPet", "PET", "companion", null, Kit.Lock(new AeonButtonMask())),
                Kit.FeatureButton("btnCostume", "COSTUME", "costume"),
                Kit.FeatureButton("btnShopCard", "SHOP_CARD", "golden-card", new MainSceneShopCardIconNotify()),
                Kit.FeatureButton("btnShopResource", "SHOP", "shop", new MainSceneShopIconNotify()),
                Kit.FeatureButton("btnBattlePass", "BATTLE_PASS", "crown", new BattlePassIconNotify())
            )
            .Gap(4)
            .With(new CommonButtonContainer());
}

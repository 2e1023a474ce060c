namespace Vitrail.Lobby;

/// <summary>Opens the equipment info popup for an item of a test hero, with buttons that enhance and ascend it for free.</summary>
internal sealed class TestItemInfo(
    DungeonSelectorCharacterData data,
    EquipmentCollectData item,
    ConfigManager configManager,
    Action onChanged
)
{
    private const int ButtonHeight = 44;

    private readonly MainCharacterData hero = data.GenerateMainCharacter(configManager);
    private readonly SceneObject btnEnhance = Kit.Button("btnEnhance", "ENHANCE", height: ButtonHeight);
    private readonly SceneObject btnAscend = Kit.Button("btnAscend", "ASCEND", Tone.Blue, height: ButtonHeight);
    private EquipmentInfoView infoView;

    /// <summary>The generated hero's copy of the item, which the popup shows.</summary>
    private EquipmentCollectData Copy =>
        item == data.subWeapon
            ? EquipmentUtils.GetSubWeapon(hero)!
            : EquipmentUtils.GetEquippedEquipment(hero, item.equipmentConfigId.equipmentType)!;

    public void Show()
    {
        // The popup's views keep the hero that was bound at their creation, so each hero needs a new popup.
        var binder = GameContext.Latest.InjectionBinder;
        binder.Find<EquipmentInfoPopup>().IfAlive()?.Owner.DestroyNow();
        binder.BindUnsavedPlayer(hero);
        binder.GetInstance<ShowEquipmentInfoPopupSignal>().Dispatch(new(Copy, hero, EquipmentInfoContext.Develop));
        infoView = binder.GetInstance<EquipmentInfoPopup>().EquipmentInfoContainer;
        AddButtons();
    }

    private void AddButtons()
    {
        var row = Kit.Row("developerButtons", btnEnhance, btnAscend).Gap(4);
        row.SetLayerOfAll(infoView.Owner.Layer);
        row.Parent = infoView.Owner;
        btnEnhance.Get<Button>()!.Clicked += () => Change(item.IncreaseEnhanceLevel);
        btnAscend.Get<Button>()!.Clicked += Ascend;
        HoldAndClickDetector.Get(btnAscend).Held = () =>
        {
            Ascend();
            return true;
        };
        UpdateButtons();
    }

    private void Ascend() => Change(() => data.Ascend(item, configManager));

    private void Change(Action change)
    {
        change();
        onChanged();
        data.CopyUpgrades(item, Copy, hero, configManager);
        infoView.Show(Copy, new(EquipmentInfoContext.Develop, false));
        UpdateButtons();
    }

    private void UpdateButtons()
    {
        btnEnhance.Active = item.enhanceLevel < DungeonSelectorCharacterData.MaxEnhanceOf(item, configManager);
        btnAscend.Active = data.GetSubStats(item).Length > 0;
    }
}

/*
 * Wires the lobby's developer popup: a button grants rewards, opens a page for further input,
 * changes the hero's data directly or triggers a lobby action. Rewards of every kind meet in
 * Grant, which passes Done along with them, while methods that change the hero directly call Done
 * themselves. Done saves the game and confirms, so a new tool that alters the hero should end
 * there too.
 */
namespace Vitrail.Lobby;

/// <summary>Fills a test hero and sets the developers' switches.</summary>
public sealed class DevToolPopup : AbsDevToolPopup
{
    [Child]
    private readonly AddResourceContainer addResourceContainer;

    [Child]
    private readonly AddMaterialContainer addMaterialContainer;

    [Child]
    private readonly OverridingValueContainer overridingValueContainer;

    [Child]
    private readonly DevToolToggleContainer changeBgContainer;

    [Child]
    private readonly Toggle btn_disableCharMainMenu;

    [Child]
    private readonly Toggle btn_disableEffect;

    [Child]
    private readonly Toggle btn_disableSkillRarity;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private SetActiveCharacterModelSignal SetActiveCharacterModelSignal { get; set; }

    [Inject]
    private ShowAdsInterSettingSignal ShowAdsInterSettingSignal { get; set; }

    [Inject]
    private ChangeBgMainMenuDevSignal ChangeBgMainMenuDevSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowMainScenePopupSignal ShowMainScenePopupSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        BindResources();
        OnClick("btn_addEssence", () => OpenMaterial(AddMaterialLogic.Essence));
        OnClick("btn_addCatalyst", () => OpenMaterial(AddMaterialLogic.Catalyst));
        OnClick("btn_addFragment", () => OpenMaterial(AddMaterialLogic.Fragment));
        OnClick("btn_addAllEquipment", () => Grant(AllEquipment()));
        // Gives each pet a random key and takes the lowest, which picks one pet at random.
        OnClick("btn_addPet", () => Grant([AllPets().MinBy(_ => SharedRandom.Range(0f, 1f))!]));
        OnClick("btn_addAllPet", () => Grant(AllPets()));
        OnClick("btn_addAllSubstats", AddAllSubStats);
        // The 100 is only what the input field starts with; the developer can type another amount.
        OnClick("btn_unlockInventorySlot", () => OpenAmount("Add Slots", AddSlots, 100));
        // Starts with the number of nodes in one map.
        OnClick("btn_unlockTool", () => OpenAmount("Win Nodes", WinNodes, WorldMapUtils.NUM_OF_NODE_IN_MAP));
        OnClick("btn_overrideValue", () => Open(overridingValueContainer));
        OnClick("btn_showChangeBg", () => Open(changeBgContainer));
        OnClick("btn_openAdsInterSetting", () => ShowAdsInterSettingSignal.Dispatch());
        OnClick("btn_toggleUIMainMenu", HideLobbyInterface);
        OnClick("btn_capture", Capture);
        // Despite "disable" in the names of these three toggles, on means shown: isOn is passed
        // through unchanged.
        btn_disableCharMainMenu.Changed += isOn => SetActiveCharacterModelSignal.Dispatch(isOn);
        // The setting is static and outlives the popup, so the box takes its state from it before
        // the handler is attached.
        btn_disableEffect.Start(Effects.AreVisible);
        btn_disableEffect.Changed += isOn => Effects.AreVisible = isOn;
        btn_disableSkillRarity.Start(SkillView.ShowsRarity);
        btn_disableSkillRarity.Changed += isOn => SkillView.ShowsRarity = isOn;
        changeBgContainer.Listen<DevToolColor>(ChangeColor);
    }

    private void BindResources()
    {
        Bind("btn_addSoul", amount => new SoulRewardLogic(amount));
        Bind("btn_addBlood", amount => new BloodRewardLogic(amount));
        Bind("btn_addExp", amount => new ExpRewardLogic(amount));
        Bind("btn_addVantleTicket", amount => new VantleTicketRewardLogic(amount));
        Bind("btn_addAeonOculus", amount => new AeonOculusRewardLogic(amount));
        Bind("btn_addExpPotion", amount => new NectarRewardLogic(amount));
        Bind("btn_addArenaCoin", amount => new ArenaCoinRewardLogic(amount));

        // The reward is created when the amount is confirmed, not when the page opens, so the
        // factory receives the number typed there.
        void Bind(string button, Func<int, AbsRewardLogic> reward) =>
            OnClick(button, () => OpenAmount("Add", amount => Grant([reward(amount)])));
    }

    private void OpenAmount(string text, Action<int> onAdd, int amount = AddResourceContainer.DefaultAmount)
    {
        Open(addResourceContainer);
        addResourceContainer.Prepare(text, onAdd, amount);
    }

    /// <summary>
    /// The page works out type, rarity and quantity; handing it Grant keeps dispatching and saving
    /// in this popup.
    /// </summary>
    private void OpenMaterial(AddMaterialLogic logic)
    {
        Open(addMaterialContainer);
        addMaterialContainer.Prepare(logic, Grant);
    }

    /// <summary>
    /// Yields one piece for each pair of type and visual id, at the highest rarity the
    /// configuration allows. Two types with three visual ids each would give six rewards.
    /// </summary>
    private IEnumerable<AbsRewardLogic> AllEquipment() =>
        from type in EquipmentUtils.EquipmentTypes
        from visualId in ConfigManager.GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(type)
        select new EquipmentRewardLogic(new(type, EquipmentUtils.MaxRarity(ConfigManager), visualId));

    private IEnumerable<AbsRewardLogic> AllPets() =>
        ConfigManager.GetConfig<PetConfig>().GetAllPets().Select(pet => new PetRewardLogic(new(pet.GroupId, Rarity.Rare, pet.SubId)));

    /// <summary>
    /// Spreading runs the lazy queries here, so the rewards exist before the signal is dispatched.
    /// </summary>
    private void Grant(IEnumerable<AbsRewardLogic> rewards) =>
        AddRewardFromItemInfoSignal.Dispatch(new([.. rewards], Done, false, AddReason.Developer));

    /// <summary>
    /// Works on the pieces the hero already holds and bypasses the reward signal, hence the direct
    /// call to Done.
    /// </summary>
    private void AddAllSubStats()
    {
        foreach (var piece in Hero.inventoryData.GetAllEquipmentCollectDatas())
            SubStatsUtils.ValidSubStats(piece, Hero, ConfigManager);
        Done();
    }

    private void AddSlots(int count)
    {
        Hero.inventoryData.AddSlot(SlotInventoryType.Equipment, count, AddReason.Developer);
        Done();
    }

    /// <summary>Wins the next nodes of the adventure with three stars.</summary>
    private void WinNodes(int count)
    {
        // The highest playable node is asked for again on each pass, because the win just recorded
        // may have opened the next one. The loop ends after count wins or when there is no such
        // node.
        for (var won = 0; won < count && Hero.worldMapData.GetHighestNodePlayable()?.dungeonId is { } node; won++)
        {
            // Stops at a node that already passes the unlock check; without this the same node
            // could be processed again until count is used up.
            if (FeatureUtils.IsUnlockFeature(node.StringValue, Hero))
                break;
            // The try is counted before the result, so a node won here also has an attempt on
            // record.
            WorldMapUtils.AddTryCount(node, Hero);
            WorldMapUtils.UpdateNodeProgress(Hero, ConfigManager, node, 3);
        }

        Done();
    }

    private void ChangeColor(bool isOn, DevToolColor color)
    {
        if (isOn)
            ChangeBgMainMenuDevSignal.Dispatch(isOn, color);
    }

    private void HideLobbyInterface()
    {
        // Without an active lobby there is nothing to hide, and no wait for the key is started.
        if (Scenes.FindFirst<MainScenePopup>() is not { IsActive: true } lobby)
            return;
        Hide();
        lobby.Hide();
        ShowTooltipPopupSignal.Dispatch(new("F2 shows the interface again"));
        // The background view owns the wait, since this popup has just been hidden and the key
        // must still be noticed.
        Tasks.Run(ShowLobbyOnKey(), owner: MainBackgroundView.Instance);
    }

    private IEnumerator<Wait> ShowLobbyOnKey()
    {
        // A single press ends the wait, so each hiding of the lobby starts its own.
        yield return Wait.Until(() => Input.WasPressed(Key.F2));
        ShowMainScenePopupSignal.Dispatch();
    }

    private void Capture()
    {
        // Does nothing without a background view or its camera. The capture component is added on
        // first use and reused afterwards; the tooltip shows the file name without its folder.
        if (MainBackgroundView.Instance?.cameraPro2d is { } camera)
            ShowTooltipPopupSignal.Dispatch(new(Path.GetFileName(camera.Owner.GetOrAdd<ScreenShotCapture>().TakeHiResShot())));
    }

    /// <summary>
    /// Saves first, so the confirmation appears only after Save has returned.
    /// </summary>
    private void Done()
    {
        SaveAndLoadController.Save();
        ShowTooltipPopupSignal.Dispatch(new("Done"));
    }
}

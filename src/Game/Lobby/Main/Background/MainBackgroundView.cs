/*
 * Keeps one model on the stage that matches the open screen. Show stores the context and sets the
 * framing, and later signals change the selected hero, weapon or pet; these paths end in
 * UpdateData. That picks an IModelLogic, loads its template asynchronously and lets the logic
 * dress the new instance. The modelLogic field doubles as a request token: a load that finishes
 * after a newer request finds another logic there and is ignored. Costume changes skip this path
 * and alter the living model directly.
 */
namespace Vitrail.Lobby;

/// <summary>The place behind the lobby's screens, with the hero or companion that the open screen is about.</summary>
public sealed class MainBackgroundView : View
{
    private const int NoPet = -1;

    /// <summary>
    /// Set in OnCreated and read through Instance, which turns a destroyed view into null.
    /// </summary>
    private static readonly RunState<MainBackgroundView?> Current = new(() => null);

    [Child]
    private readonly BackgroundPointer pointer;

    [Child]
    private readonly CameraOffsetTarget stage;

    [Child]
    private readonly SceneObject modelContainer;

    [Child]
    private readonly SceneObject characterSelectionModelContainer;

    [Child]
    private readonly SceneObject petModelContainer;

    /// <summary>
    /// The weapon previewed in the hero selection. A VisualId of 0 or less means that none is
    /// previewed.
    /// </summary>
    private ReplaceEquipmentInfo replaceEquipmentInfo = new();
    private IModelLogic? modelLogic;
    private UIContext curContext;

    /// <summary>Another hero was chosen, and his model is still to come.</summary>
    private bool isEntering;
    /// <summary>
    /// Group ids below 1 mean no choice: the hero selection then falls back to the injected Hero,
    /// and the pet popup shows nothing.
    /// </summary>
    private int groupId,
        petGroupId,
        petSubId;

    /// <summary>Null outside the lobby and the hero selection.</summary>
    public static MainBackgroundView? Instance => Current.Value.IfAlive();

    public BackgroundPointer background => pointer;

    /// <summary>Follows the framing of the current screen.</summary>
    public Camera2D? cameraPro2d { get; private set; }

    public SceneObject? model { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    /// <summary>
    /// Forgets the selected pet but keeps the selected hero and weapon. The pet popup therefore
    /// starts empty until OnSelectPet is called.
    /// </summary>
    public void Show(UIContext context)
    {
        (curContext, petGroupId, petSubId) = (context, NoPet, 1);
        Owner.Active = true;
        if (context == UIContext.CharacterSelection)
            stage.CopyOffsetCharacterSelect();
        else if (context == UIContext.Main)
            stage.ResetOffsetCharacterSelect();
        stage.OnShow(context);
        pointer.OnShowPopup(context);
        // UpdateData reads injected members, so it has to wait for registration.
        this.WaitUntilFinshRegister(UpdateData);
    }

    /// <summary>Rebuilds the model, and closes the loading screen when it has arrived or failed.</summary>
    public void UpdateData()
    {
        // Must run before the field is overwritten, as the old logic alone knows the pet it
        // spawned beside the hero.
        modelLogic?.ClearOldTemplate();
        var logic = modelLogic = GetModelLogic();
        if (logic.ModelPath.Length == 0)
        {
            // Nothing will be loaded, so the old model and the loading screen are dealt with here.
            // Loads still under way no longer match modelLogic and can't bring a model back.
            model.IfAlive()?.DestroyNow();
            SceneLoader.FinishLoadingScene();
            return;
        }
        // The catch stands before the last step, so FinishLoading runs after a failure too.
        Load(logic.ModelPath)
            .Then(template => ShowModel(logic, template!))
            .Catch(error => DLog.LogException(error))
            .Then(() => FinishLoading(logic))
            .Done();
        // Only warms up the templates; the results are not used. Of the three logics that
        // GetModelLogic returns, only CharacterSelectionModel lists paths.
        foreach (var path in logic.TemplateDependencyPaths)
            Load(path).Done();
    }

    /// <summary>
    /// Scales the container, not the model, so a hero or pet that arrives later is hidden as well.
    /// The other two containers are unaffected.
    /// </summary>
    public void SetActiveModel(bool isShown) => modelContainer.Transform.LocalScale = isShown ? Vector3.One : Vector3.Zero;

    public void OnSelectPet(PetCollectData pet)
    {
        (petGroupId, petSubId) = (pet.petConfigId.groupId, pet.petConfigId.subId);
        UpdateData();
    }

    public void UpdateCharacterSelectionModel(int heroGroupId, ReplaceEquipmentInfo weapon)
    {
        // Has to compare before groupId is replaced. The first choice, coming from 0, is no change
        // of hero. The flag is kept by the or: going from hero 2 to 3 sets it, and a second call
        // for 3 with another weapon, before the model arrives, doesn't clear it.
        isEntering |= groupId > 0 && heroGroupId != groupId;
        (groupId, replaceEquipmentInfo) = (heroGroupId, weapon);
        UpdateData();
    }

    /// <summary>A weapon costume shows only on a weapon of its style.</summary>
    public void UpdateCharacterEquipCostume(CostumeCollectData costume)
    {
        var style = costume.costumeConfigId.costumeType switch
        {
            CostumeType.Weapon1 => 1,
            CostumeType.Weapon2 => 2,
            CostumeType.Weapon3 => 3,
            _ => 0,
        };
        // Style 0 stands for costumes that aren't weapons and always passes. Weapon2 gives 2 and
        // is shown only if the first weapon style of Hero is 2.
        if (model.IfAlive() is { } shown && (style == 0 || style == EquipmentUtils.GetWeaponStyle(Hero, ConfigManager)[0]))
            Utils.ReplaceCostume(shown, costume, Hero, ConfigManager, isShowOff: true, isCloneVfx: true);
    }

    public void UpdateCharacterUnEquipCostume(CostumeCollectData costume)
    {
        // Dresses the whole model again from the hero's data, so it doesn't matter which costume
        // came off.
        if (model.IfAlive() is { } shown)
            Utils.ReplaceAllVisualInCostumeMode(shown, Hero, ConfigManager, isShowOff: true, isShowVfx: true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Current.Value = this;
        cameraPro2d = Owner.GetInChildren<Camera2D>(includeInactive: true);
    }

    private static Promise<SceneObject?> Load(string path) =>
        ResourceLoaderPromise.Load<SceneObject>(path, ResourceContext.Dungeon, ResourceLoadMode.Async);

    private void ShowModel(IModelLogic logic, SceneObject template)
    {
        if (!IsCurrent(logic))
            return;
        // The old model stays until its successor is ready, which avoids an empty stage during the
        // load.
        model.IfAlive()?.DestroyNow();
        model = Templates.Instantiate(template, logic.ModelContainer);
        var preview = model.Add(new ModelPreview());
        logic.OnInstantiateTemplate(preview);
        if (isEntering && curContext == UIContext.CharacterSelection)
            preview.PlayEntrance();
        // Cleared on any screen, so an entrance not played now isn't played later for an unrelated
        // model.
        isEntering = false;
    }

    /// <summary>
    /// An outdated request leaves the loading screen alone; the newer one closes it.
    /// </summary>
    private void FinishLoading(IModelLogic logic)
    {
        if (IsCurrent(logic))
            SceneLoader.FinishLoadingScene();
    }

    /// <summary>A template may arrive after another model was requested, or after the scene has gone.</summary>
    private bool IsCurrent(IModelLogic logic) => IsAlive && logic == modelLogic;

    /// <summary>
    /// Reads the current fields on each call and returns a new object, so even two requests for the
    /// same hero can be told apart.
    /// </summary>
    private IModelLogic GetModelLogic() =>
        curContext switch
        {
            UIContext.CharacterSelection => GetSelectionLogic(groupId < 1 ? Hero.groupId : groupId),
            UIContext.PetPopup => new PetModel(petModelContainer, ConfigManager, petGroupId, petSubId),
            _ => new MainCharacterModel(curContext, modelContainer, Hero, null, ConfigManager, hidePet: curContext == UIContext.Inventory),
        };

    /// <summary>An owned hero keeps its own weapon unless another style is previewed.</summary>
    private IModelLogic GetSelectionLogic(int group)
    {
        // A hero the player doesn't own has no equipment data and is shown with the previewed
        // weapon alone.
        if (UserData.mainCharacterDatas.FindLast(hero => hero.groupId == group) is not { } owned)
            return new CharacterSelectionModel(characterSelectionModelContainer, group, replaceEquipmentInfo, ConfigManager);
        // With an own weapon of style 1, a preview of style 2 replaces it, while a preview of
        // style 1 leaves it in the hand. Without a preview the style isn't looked up.
        var isOtherStyle =
            replaceEquipmentInfo.VisualId > 0
            && CharacterSelectionModel.StyleOf(replaceEquipmentInfo, group, ConfigManager)
                != EquipmentUtils.GetWeaponStyle(owned, ConfigManager)[0];
        return new MainCharacterModel(
            curContext,
            modelContainer,
            owned,
            isOtherStyle ? replaceEquipmentInfo : null,
            ConfigManager,
            hidePet: true
        );
    }
}

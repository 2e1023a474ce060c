/*
 * Shows one floor of the tower as a row with its number, clear reward, lock, clear mark and
 * highlight. Init ties the row to a floor, and Show then redraws what depends on the hero's
 * progress and the selection, so Init has to come first. A click only dispatches the floor number;
 * the popup, listening through its mediator, selects the floor and calls Show on its rows.
 */
namespace Vitrail.Modes;

/// <summary>One floor in the tower's list, with its reward.</summary>
public sealed class NewBloodTowerFloorView : View
{
    private static readonly Color LowestGlass = Color.Parse("4a2f6b"),
        HighestGlass = Color.Parse("b82238");

    [Child]
    private readonly Label lbFloor;

    [Child]
    private readonly Shape glass;

    [Child]
    private readonly SceneObject obLock;

    [Child]
    private readonly SceneObject obHighlight;

    [Child]
    private readonly SceneObject obClear;

    [Child]
    private readonly List<ItemView> itemViews;

    public int FloorId { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnSelectBloodTowerFloorSignal OnSelectBloodTowerFloorSignal { get; set; }

    public void Init(int floorId)
    {
        FloorId = floorId;
        Owner.Name = $"floor{floorId}";
        lbFloor.Text = $"{floorId}F";

        var rewards = ConfigManager.GetConfig<NewBloodTowerConfig>().GetClearRewardFloor(floorId);
        itemViews.ShowRewards(NewBloodTowerUtils.ParseRewards(rewards, ConfigManager), Hero, ConfigManager);
        // The whole row is one button, so the rewards on it must not catch the press themselves.
        itemViews.ForEach(view => view.DisableCollider());
    }

    public void Show(bool isSelected)
    {
        var isCleared = NewBloodTowerUtils.IsClearFloor(FloorId, Hero, ConfigManager);
        itemViews.ForEach(view => view.ShowTaken(isCleared));
        obClear.Active = isCleared;
        obLock.Active = !NewBloodTowerUtils.IsUnlockFloor(FloorId, Hero);
        obHighlight.Active = isSelected;
        // Without the cast, integer division would give 0 for every floor below MAX_FLOOR. A floor
        // at half of MAX_FLOOR gets the colour midway between the two.
        var redness = (float)FloorId / NewBloodTowerUtils.MAX_FLOOR;
        glass.Form = new GlassForm(isSelected ? Look.Of(Tone.Amber) : Color.Lerp(LowestGlass, HighestGlass, redness));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // FloorId is read at the click, so the handler can be attached before Init sets it.
        Get<Button>()!.Clicked += () => OnSelectBloodTowerFloorSignal.Dispatch(FloorId);
    }
}

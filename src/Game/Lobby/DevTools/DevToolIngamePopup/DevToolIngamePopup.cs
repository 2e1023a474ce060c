/*
 * Turns clicks in the battle's developer popup into signals for the running battle. One button
 * flips the terrain; the others open pages whose toggles report back through Listen. The popup
 * itself changes nothing in the scene and keeps just two facts, the terrain state and the
 * background colour to return to.
 */
namespace Vitrail.Lobby;

/// <summary>Hides parts of a battle and recolours its background.</summary>
public sealed class DevToolIngamePopup : AbsDevToolPopup
{
    [Child]
    private readonly DevToolToggleContainer toggleEntityContainer;

    [Child]
    private readonly DevToolToggleContainer toggleUIGameplayContainer;

    [Child]
    private readonly DevToolToggleContainer changeBgColorContainer;

    private bool isShowTerrain;
    /// <summary>
    /// Null until a colour is first chosen.
    /// </summary>
    private Color? defaultColor;

    /// <summary>
    /// Evaluated at each use, so a signal goes to the context that is the latest at that moment.
    /// </summary>
    private static InjectionBinder Battle => GameContext.Latest.InjectionBinder;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The preference supplies the starting state only; ToggleTerrain flips the field without
        // writing it back.
        isShowTerrain = PlayerPrefsX.GetBool(PlayerPrefsX.ENABLE_TERRAIN_CONFIG, PlayerPrefsX.ENABLE_TERRAIN_CONFIG_DEFAULT_VALUE);
        OnClick("btn_toggleTerrain", ToggleTerrain);
        OnClick("btn_showChangeBgColor", () => Open(changeBgColorContainer));
        OnClick("btn_toggleUI", () => Open(toggleUIGameplayContainer));
        OnClick("btn_toggleEntity", () => Open(toggleEntityContainer));
        changeBgColorContainer.Listen<DevToolColor>(ChangeColor);
        toggleUIGameplayContainer.Listen<DevToolToggleUIGameplayType>(
            (isOn, part) => Battle.GetInstance<ToggleDungeonUISignal>().Dispatch(isOn, part)
        );
        toggleEntityContainer.Listen<DevToolToggleEntityType>(
            (isOn, kind) => Battle.GetInstance<ToggleEntityDevSignal>().Dispatch(isOn, kind)
        );
    }

    private void ToggleTerrain()
    {
        isShowTerrain = !isShowTerrain;
        Battle.GetInstance<ToggleTerrainDevSignal>().Dispatch(isShowTerrain);
    }

    private void ChangeColor(bool isOn, DevToolColor choice)
    {
        // A toggle going off carries no colour to apply, so only the one going on is handled.
        if (!isOn)
            return;
        // Read once, before the first change, so that a choice other than red, green or blue can
        // restore the battle's own background, or black if the camera has none.
        defaultColor ??= Battle.GetInstance<DungeonLogicBehaviour>().camera.Get<Camera>()!.Background ?? Color.Black;
        var color = choice switch
        {
            DevToolColor.RED => new Color(1, 0, 0, 1),
            DevToolColor.GREEN => new Color(0, 1, 0, 1),
            DevToolColor.BLUE => new Color(0, 0, 1, 1),
            _ => defaultColor.Value,
        };
        Battle.GetInstance<ChangeBgColorGameplayDevSignal>().Dispatch(isOn, color);
    }
}

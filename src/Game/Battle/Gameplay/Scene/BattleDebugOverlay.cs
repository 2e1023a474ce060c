/*
 * Shows a text panel about the driver's debugged entity. The panel is built hidden when the
 * component is created, F3 toggles it, and while it is open each frame writes the text anew from
 * the entity's components. Its button goes straight to the driver's DoRestart.
 */
namespace Vitrail.Battle;

/// <summary>For developers: F3 shows the state of the debugged entity and a button that restarts the battle.</summary>
public sealed class BattleDebugOverlay(LogicInterface driver) : Component
{
    private const string Restart = "Restart";

    private SceneObject ui;
    private Label text;

    protected override void OnCreated()
    {
        var label = Kit.Text("lb_state").Width(420).Align(Pivot.TopLeft);
        var restart = Kit.Button(Restart, "RETRY");
        var root = CameraUtils.GetCamera(CameraGroup.UI_2);
        text = label.Get<Label>()!;
        restart.Get<Button>()!.Clicked += driver.DoRestart;
        ui = Kit.Glass(nameof(BattleDebugOverlay), label, restart).Dock(Pivot.TopRight, 20, 110).Hidden();
        // The label and the button take the layer of the camera object that the panel is attached
        // to, not just the panel itself.
        ui.SetLayerOfAll(root.Layer);
        ui.Parent = root;
    }

    protected override void OnFrame()
    {
        // The toggle comes before the text, so the panel is filled in the same frame in which it
        // opens.
        if (Input.WasPressed(Key.F3))
            ui.Active = !ui.Active;
        // When one of these tests fails, the last text stays on the panel.
        if (
            ui.Active
            && driver.EntityToDebug is { IsActive: true } entity
            && entity.GetComponent<EntityTypeComponent>()?.Type == EntityType.Creature
        )
            text.Text = Describe(entity);
    }

    /// <summary>
    /// The entity must carry the movement, state machine, skill, animation and combo components,
    /// for they are read without a null check.
    /// </summary>
    private static string Describe(Entity entity)
    {
        var velocity = entity.GetComponent<MovementComponent>()!.Velocity;
        var states = entity.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!;
        var modifiers = entity.GetComponent<SkillComponent>()!.Character!.GetListModifiers().Select(Describe);
        var sounds = SoundManager.instance.ListAllAudioSources().Where(source => source is { Enabled: true, IsPlaying: true });
        return $"""
            Time: {Math.Round(Clock.SinceSceneLoad, 2)}
            Velocity: {Math.Round(velocity.X, 3)}, {Math.Round(velocity.Y, 3)}
            State: {states.DumpStack()}{states.GetCurrentStateName()}
            Animation: {string.Join(", ", entity.GetComponent<AnimationComponent>()!.Animation!.CurrentAnimationNames())}
            Hits: {entity.GetComponent<ComboCounterComponent>()!.comboCounter}
            Modifiers: {string.Join('\n', modifiers)}
            Sounds: {string.Join('\n', sounds.Select(source => $"{source.Clip?.Name}|volume: {source.Volume}"))}
            """;
    }

    /// <summary>
    /// The first duration-based lifetime decides: with 2.6 remaining the result is "Name(3)", as
    /// the format rounds to whole numbers. A modifier without such a lifetime shows its name alone.
    /// </summary>
    private static string Describe(Modifier modifier) =>
        modifier.ShowLifetimes().OfType<DurationBasedLifetime>().FirstOrDefault() is { } lifetime
            ? $"{modifier.Name}({lifetime.ShowRemainingDuration():0.})"
            : modifier.Name;
}

/*
 * Builds a gate of glass bars and raises or lowers it whenever Skill2 is pressed. Create makes an
 * object with the collider and this component and hangs the drawn bars below it as a child;
 * OnCreated then finds both again. Each frame OnFrame reads the control, lets Turn switch state,
 * collider and sound at once, and then moves the bars bit by bit towards the new state.
 */
namespace Vitrail.Battle;

/// <summary>A gate of glass bars that shuts the way until the player lifts it.</summary>
public sealed class PracticeGate : Component
{
    private const float Height = 3.4f,
        LiftSeconds = 0.35f;

    private SceneObject bars = null!;
    private BoxCollider collider = null!;
    private float lifted;

    public bool IsOpen { get; private set; }

    public static SceneObject Create(float x)
    {
        var bars = new SceneObject("Bars", new PaneRenderer(new(Bars(), Palette.Empty)) { SortOrder = WorldOrder.Ground + 5 });
        var gate = new SceneObject("Gate", new BoxCollider { Center = new(0, Height / 2), Size = new(0.5f, Height, 1) }, new PracticeGate())
        {
            Layer = EntityLayerName.Gate.ToLayerIndex(),
        };
        bars.Parent = gate;
        gate.Transform.LocalPosition = new(x, 0);
        return gate;
    }

    protected override void OnCreated()
    {
        bars = Owner.FindChild("Bars")!;
        collider = Get<BoxCollider>()!;
    }

    protected override void OnFrame()
    {
        if (Controls.WasPressed(GameControls.Skill2))
            Turn();
        // Runs from 0 (down) to 1 (up): a frame of 0.035 s moves it by 0.1, so a full lift takes
        // 0.35 s. A press halfway reverses the motion from where it is, and the clamp holds it at
        // either end.
        lifted = Math.Clamp(lifted + (IsOpen ? 1 : -1) * Clock.Delta / LiftSeconds, 0, 1);
        bars.Transform.LocalPosition = new(0, Easing.EaseInOutSine.Evaluate(lifted) * Height);
    }

    private void Turn()
    {
        IsOpen = !IsOpen;
        // The way is free or shut at once, though the bars still need LiftSeconds to arrive.
        collider.Enabled = !IsOpen;
        SoundManager.instance.PlaySfx(IsOpen ? "Audio/Battle/GateOpen" : "Audio/Battle/GateClose", 0.7f);
        var flash = TemplateUtils.InstantiateTemplate(null, "Effect/Effect Common/gateEffect_" + (IsOpen ? "Open" : "Close"));
        if (flash == null)
            return;
        flash.Transform.Position = Transform.Position + new Vector3((IsOpen ? 1 : -1) * GateTemplate.Width / 2, 0, 0);
        flash.Destroy(flash.GetFxDuration());
    }

    private static IEnumerable<Pane> Bars()
    {
        string[] glass = ["6fd3f0", "b070ff", "ffd76a"];
        for (var i = 0; i < 3; i++)
        {
            var x = (i - 1) * 0.22f;
            yield return new()
            {
                Points = [x - 0.08f, 0.12f, x, 0, x + 0.08f, 0.12f, x + 0.08f, Height, x - 0.08f, Height],
                Color = glass[i],
                Lead = 0.035f,
            };
        }
        foreach (var y in new[] { 0.5f, 1.7f, 2.9f })
            yield return new()
            {
                Points = [-0.38f, y - 0.08f, 0.38f, y - 0.08f, 0.38f, y + 0.08f, -0.38f, y + 0.08f],
                Color = "c99a4a",
                Lead = 0.035f,
            };
    }
}

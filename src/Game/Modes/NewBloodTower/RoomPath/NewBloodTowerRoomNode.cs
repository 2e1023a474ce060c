/*
 * Draws one room of a floor as a framed icon with a glow for the open state and a check for the
 * cleared state. BuildPath lines up the rooms from 1 to the last, and Build gives a node its
 * button if the path is pressable. OnCreated turns a press into OnSelectBloodTowerRoomSignal with
 * the room's number. The owner of the path sets the states and starts the effects; the node itself
 * keeps no record of progress.
 */
namespace Vitrail.Modes;

/// <summary>One room on a floor's path.</summary>
public sealed class NewBloodTowerRoomNode(int roomId) : View
{
    /// <summary>
    /// NewBloodTowerRoomContainer waits for this long, plus a little, before it moves on.
    /// </summary>
    public const float clearEffectDuration = 0.3f;

    private const int GuardEvery = 5;

    [Child]
    private readonly Shape frame;

    [Child]
    private readonly SceneObject glow;

    [Child]
    private readonly Sprite icon;

    [Child]
    private readonly SceneObject clearIcon;

    /// <summary>From 1.</summary>
    public int RoomId { get; } = roomId;

    [Inject]
    private OnSelectBloodTowerRoomSignal OnSelectBloodTowerRoomSignal { get; set; }

    /// <summary>
    /// With GuardEvery at 5 these are rooms 5 and 10. Numbers must start from 1, as 0 would count
    /// as guarded too.
    /// </summary>
    public static bool IsGuarded(int room) => room % GuardEvery == 0;

    /// <summary>For templates: the rooms of a floor on a line.</summary>
    public static SceneObject BuildPath(string name, int size, int gap, bool isPressable) =>
        Kit.Row(
                "path",
                new SceneObject("line", new Shape { Form = new PlainForm(Look.FrameGold, 0) }).Fill(size, size, size / 2 - 2, size / 2 - 2),
                Kit.Row(name, Enumerable.Range(1, NewBloodTowerUtils.LAST_ROOM_OF_FLOOR).Select(room => Build(room, size, isPressable)))
                    .Gap(gap)
            )
            .Stretch(false);

    /// <summary>Lights the room: it is selected, or the run is in it.</summary>
    public void SetRoomOpen(bool isOpen)
    {
        glow.Active = isOpen;
        // Open outranks guarded: a guard's room is amber while lit and turns red again when it is
        // closed.
        frame.Form = new KnobForm(
            Look.Of(
                isOpen ? Tone.Amber
                : IsGuarded(RoomId) ? Tone.Red
                : Tone.Dark
            )
        );
    }

    public void SetRoomClear(bool isClear)
    {
        clearIcon.Active = isClear;
        icon.Color = Color.White.WithAlpha(isClear ? 0.35f : 1);
    }

    public void PlayClearFlagEffect()
    {
        // The check has to be active before it is scaled. It starts at 2.5 times its size and dips
        // slightly below its normal size before it settles, which is what EaseOutBack does.
        SetRoomClear(true);
        TweenScale.Begin(clearIcon.Scaled(2.5f), clearEffectDuration, Vector3.One).Easing = Easing.EaseOutBack;
        Sparkle();
    }

    public void Sparkle() => EffectType.DungeonWinReward.Instantiate(Owner, 1, updateRenderqueue: true).PlayFx();

    /// <summary>The guard's icon rears up and shakes.</summary>
    public void PlayFightingBossEffect() =>
        TweenValue.Begin(
            icon.Owner,
            0.7f,
            0,
            1,
            share =>
            {
                // The sine makes the scale go from 1 to 1.3 at the middle and back to 1.
                icon.Transform.LocalScale = Vector3.One * (1 + 0.3f * MathF.Sin(share * MathF.PI));
                // Ten swings that start at up to 3 units and fade to 0, so the icon ends where it
                // began.
                icon.Transform.LocalPosition = new(3 * (1 - share) * MathF.Sin(share * 20 * MathF.PI), 0);
            }
        );

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Get<Button>() is { } button)
            button.Clicked += () => OnSelectBloodTowerRoomSignal.Dispatch(RoomId);
    }

    private static SceneObject Build(int room, int size, bool isPressable)
    {
        // Whole-number division: a size of 52 gives 52 for a guarded room and 43 for the others.
        var side = IsGuarded(room) ? size : size * 5 / 6;
        var node = Kit.Group($"room{room}", side, side)
            .With(new NewBloodTowerRoomNode(room))
            .With(
                new SceneObject("glow", new Shape(new GlowForm(Look.Focus, side / 4f), side, side)),
                new SceneObject("frame", new Shape(new KnobForm(Look.Plate), side, side)),
                Kit.Icon("icon", IsGuarded(room) ? "skull" : "swords", side * 2 / 3),
                Kit.Icon("clearIcon", "check", side * 2 / 3)
            );
        return isPressable ? node.With(new PressArea()).With(new Button()) : node;
    }
}

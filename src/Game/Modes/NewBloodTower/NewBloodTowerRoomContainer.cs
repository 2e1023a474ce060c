/*
 * Plays the short scene after a won room on a line of ten nodes. OnShow has to come first: it
 * marks the earlier rooms, places the avatar on the won one and stores the callback.
 * OnPlayNextRoomSequence then marks the won room, moves the avatar on if a room follows, and runs
 * the callback. Rooms count from 1 outside and from 0 inside, where currentRoomId also serves as
 * the index into roomNode.
 */
namespace Vitrail.Modes;

/// <summary>The path through a floor's rooms: marks the room that was won and moves the hero's avatar to the next.</summary>
public sealed class NewBloodTowerRoomContainer : View
{
    // NotBuilt.Yet(): the previews of the two boss rooms' rewards, and the effects of the nodes.
    public const int RoomCount = 10;

    /// <summary>
    /// Makes rooms 5 and 10 boss rooms, at the indexes 4 and 9.
    /// </summary>
    private const int BossEvery = 5;
    private const float Spacing = 60;
    /// <summary>
    /// The avatar stands this far above the middle and the nodes as far below it, so the two are 52
    /// apart.
    /// </summary>
    private const float AvatarY = 26;
    private const float delayShowClearFlag = 0.25f;
    private const float clearEffectDuration = 0.4f;
    private const float moveDuration = 0.6f;

    [Child]
    private readonly List<SceneObject> roomNode;

    [Child]
    private readonly AvatarContainer playerAvatar;

    /// <summary>From 0.</summary>
    private int currentRoomId;
    /// <summary>
    /// Null until OnShow sets it, and called without a check at the end of the sequence.
    /// </summary>
    private Action onFinish;

    [Inject]
    private MainCharacterData Hero { get; set; }

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Group(name, 600, 116)
            .With(new NewBloodTowerRoomContainer())
            .With(
                new SceneObject("path", new Shape(new PlainForm(Look.FrameGold, 0), (int)Spacing * (RoomCount - 1), 4)).At(0, -AvatarY),
                Kit.Group("roomNode").With(Enumerable.Range(0, RoomCount).Select(BuildNode)),
                AvatarContainer.Build("playerAvatar", 52).At(0, AvatarY)
            );

    /// <param name="currentRoom">The room that was won, from 1.</param>
    /// <param name="finish">Runs at the end of <see cref="OnPlayNextRoomSequence"/>.</param>
    public void OnShow(int currentRoom, Action finish)
    {
        (currentRoomId, onFinish) = (currentRoom - 1, finish);
        // Leaves out the won room, whose mark is animated later. For room 4 the indexes 0 to 2 are
        // marked; for room 1, none.
        for (var i = 0; i < currentRoomId; i++)
            MarkClear(i);
        playerAvatar.UpdateAvatar(Hero.groupId);
        playerAvatar.Transform.LocalPosition = new(XOf(currentRoomId), AvatarY);
    }

    public void OnPlayNextRoomSequence() => Tasks.Run(Advance(), owner: this);

    /// <summary>
    /// Centres the nodes around 0: index 0 lies at (0 - 4.5) * 60 = -270 and index 9 at 270, which
    /// matches the path's length of 540.
    /// </summary>
    private static float XOf(int index) => (index - (RoomCount - 1) / 2f) * Spacing;

    private static SceneObject BuildNode(int index)
    {
        var isBoss = (index + 1) % BossEvery == 0;
        return Kit.Medal("room", isBoss ? 52 : 42)
            .At(XOf(index), -AvatarY)
            .With(Kit.Icon("icon", isBoss ? "skull" : "swords", isBoss ? 32 : 24), Kit.Icon("clearIcon", "check", 32).Hidden());
    }

    /// <summary>
    /// Swaps the room's icon for the check and returns the check, so that Advance can animate it.
    /// </summary>
    private SceneObject MarkClear(int index)
    {
        roomNode[index].FindChild("icon")!.Active = false;
        var mark = roomNode[index].FindChild("clearIcon")!;
        mark.Active = true;
        return mark;
    }

    /// <summary>
    /// Each wait lasts as long as the tween before it, so the steps do not overlap. Rooms 1 to 9
    /// take 0.25 + 0.4 + 0.6 = 1.25 seconds until the callback.
    /// </summary>
    private IEnumerator<Wait> Advance()
    {
        yield return Wait.Seconds(delayShowClearFlag);
        // The mark starts at 2.5 times its size and shrinks to normal.
        TweenScale.Begin(MarkClear(currentRoomId).Scaled(2.5f), clearEffectDuration, Vector3.One).Easing = Easing.EaseOutBack;
        yield return Wait.Seconds(clearEffectDuration);
        // After room 10 there is no node to move to, so the callback comes after 0.65 seconds.
        if (currentRoomId + 1 < RoomCount)
        {
            TweenPosition.Begin(playerAvatar.Owner, moveDuration, new(XOf(currentRoomId + 1), AvatarY)).Arc = 18;
            yield return Wait.Seconds(moveDuration);
        }
        onFinish();
    }
}

/*
 * Shows the rooms of one floor as a row of nodes, with the hero's avatar in a lane above and the
 * rewards of rooms 5 and 10 below. OnShow has to come first: it stores the won room and the
 * callback, marks the rooms before it and puts the avatar over it. OnPlayNextRoomSequence then
 * starts Advance, which flags the won room, lets MoveTo take the avatar to the next one if there
 * is one, and runs the callback. Both tasks wait out the effects they start, so the duration
 * constants set the pace.
 */
namespace Vitrail.Modes;

/// <summary>The path through a floor's rooms: marks the room that was won and moves the hero's avatar to the next.</summary>
public sealed class NewBloodTowerRoomContainer : View
{
    /// <summary>
    /// Keep these in step with NewBloodTowerRoomNode.IsGuarded, which works out the guarded rooms
    /// by itself.
    /// </summary>
    private const int MiniBossRoom = 5,
        BigBossRoom = NewBloodTowerUtils.LAST_ROOM_OF_FLOOR;
    /// <summary>
    /// With these sizes EndOfMiniBossRewards is 392: five slots of 52 and four gaps of 14 make 316,
    /// and half of what the 204 wide rewards exceed a slot by adds 76.
    /// </summary>
    private const int AvatarSize = 48,
        NodeSize = 52,
        NodeGap = 14,
        RewardCount = 4,
        RewardSize = 48,
        RewardGap = 4;
    private const float delayShowClearFlag = 0.25f,
        SecondsToOpen = 0.38f,
        moveDuration = 0.6f;
    private const float jumpPower = 18,
        scalePower = 1.2f;

    /// <summary>Puts the middle of the rewards below the room of the first guard. Those of the second end with the path.</summary>
    private const int EndOfMiniBossRewards =
        MiniBossRoom * NodeSize + (MiniBossRoom - 1) * NodeGap + (RewardCount * RewardSize + (RewardCount - 1) * RewardGap - NodeSize) / 2;

    [Child]
    private readonly List<NewBloodTowerRoomNode> roomNode;

    [Child]
    private readonly AvatarContainer playerAvatar;

    [Child]
    private readonly List<ItemView> miniBossRewards;

    [Child]
    private readonly List<ItemView> bigBossRewards;

    /// <summary>From 0.</summary>
    private int currentRoomId;
    private Action onFinish;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Column(
                name,
                Kit.Group("avatarLane", AvatarSize, AvatarSize).With(AvatarContainer.Build("playerAvatar", AvatarSize)),
                NewBloodTowerRoomNode.BuildPath("roomNode", NodeSize, NodeGap, isPressable: false),
                Kit.Row(GuardRewards("miniBossRewards").Width(EndOfMiniBossRewards), GuardRewards("bigBossRewards").Grow()).Gap(0)
            )
            .Gap(8)
            .With(new NewBloodTowerRoomContainer());

    /// <param name="currentRoom">The room that was won, from 1.</param>
    /// <param name="finish">Runs at the end of <see cref="OnPlayNextRoomSequence"/>.</param>
    public void OnShow(int floorId, int currentRoom, Action finish)
    {
        (currentRoomId, onFinish) = (currentRoom - 1, finish);
        // Both states are set on every node, so nothing stays from an earlier show. After a win in
        // room 4, rooms 1 to 3 are clear and room 4 is lit; its own flag waits for Advance.
        foreach (var node in roomNode)
        {
            node.SetRoomClear(node.RoomId < currentRoom);
            node.SetRoomOpen(node.RoomId == currentRoom);
        }

        miniBossRewards.ShowRewards(RewardsOf(MiniBossRoom), Hero, ConfigManager);
        bigBossRewards.ShowRewards(RewardsOf(BigBossRoom), Hero, ConfigManager);
        playerAvatar.UpdateAvatar(Hero.groupId);
        // The nodes must have their places before Above reads the x of one.
        Get<Flow>()!.Reposition();
        playerAvatar.Transform.LocalPosition = Above(roomNode[currentRoomId]);

        List<AbsRewardLogic> RewardsOf(int room) =>
            NewBloodTowerUtils.ParseRewards(
                ConfigManager.GetConfig<NewBloodTowerConfig>().GetObtainRewardInfoRoom(floorId, room),
                ConfigManager
            );
    }

    public void OnPlayNextRoomSequence() => Tasks.Run(Advance(), owner: this);

    private static SceneObject GuardRewards(string name) => Kit.Items(name, RewardCount, RewardSize).Gap(RewardGap).Align(Pivot.Right);

    /// <summary>The lane and the path are both centred, so they share their x.</summary>
    private static Vector3 Above(NewBloodTowerRoomNode node) => new(node.Transform.LocalPosition.X, 0);

    private IEnumerator<Wait> Advance()
    {
        yield return Wait.Seconds(delayShowClearFlag);
        roomNode[currentRoomId].PlayClearFlagEffect();
        yield return Wait.Seconds(NewBloodTowerRoomNode.clearEffectDuration + 0.1f);

        // currentRoomId counts from 0, so after room 4 it is 3 and index 4 is room 5. After the
        // last room there is no such element, and the callback follows without a move.
        if (roomNode.ElementAtOrDefault(currentRoomId + 1) is { } next)
            yield return Wait.For(Tasks.Run(MoveTo(next), owner: this));
        onFinish();
    }

    private IEnumerator<Wait> MoveTo(NewBloodTowerRoomNode next)
    {
        next.Sparkle();
        yield return Wait.Seconds(SecondsToOpen);
        roomNode[currentRoomId].SetRoomOpen(false);
        next.SetRoomOpen(true);

        // The avatar grows during the first half of the jump and shrinks back during the second,
        // so the two waits of half a duration add up to the whole move.
        TweenPosition.Begin(playerAvatar.Owner, moveDuration, Above(next)).Arc = jumpPower;
        TweenScale.Begin(playerAvatar.Owner, moveDuration / 2, Vector3.One * scalePower);
        yield return Wait.Seconds(moveDuration / 2);
        TweenScale.Begin(playerAvatar.Owner, moveDuration / 2, Vector3.One);
        if (NewBloodTowerRoomNode.IsGuarded(next.RoomId))
            next.PlayFightingBossEffect();
        yield return Wait.Seconds(moveDuration / 2);
    }
}

namespace Vitrail.Player;

/// <summary>Grants rewards to the current hero. All gains go through this signal.</summary>
public sealed class AddRewardFromItemInfoSignal : Signal<AddRewardParameter>
{
    /// <summary>Grants without a window. Afterwards the list holds what was granted, for a screen that shows it.</summary>
    public void Pay(List<AbsRewardLogic> rewards, AddReason reason) =>
        Dispatch(
            new AddRewardParameter([.. rewards], () => { }, showPopup: false, reason).ListenRewardAfterGenerate(granted =>
            {
                rewards.Clear();
                rewards.AddRange(granted);
            })
        );
}

/// <param name="finish">Runs after the last reward popup, or at once without popups. It never runs with <see cref="ShowRewardType.AllItem"/>.</param>
public sealed class AddRewardParameter(List<AbsRewardLogic> rewards, Action finish, bool showPopup, AddReason reason)
{
    public AddRewardParameter(AbsRewardLogic reward, Action finish, bool showPopup, AddReason reason)
        : this([reward], finish, showPopup, reason) { }

    /// <summary>In the order in which they are granted.</summary>
    public List<AbsRewardLogic> ItemInfos { get; } = rewards;

    public Action finish { get; } = finish;
    public bool showPopup { get; } = showPopup;
    public AddReason rewardReason { get; } = reason;
    public ShowRewardType ShowRewardType { get; private set; } = ShowRewardType.EachItem;

    /// <summary>Called with the granted rewards before they are shown.</summary>
    public Action<List<AbsRewardLogic>>? rewardGenerated { get; private set; }

    /// <summary>Where one popup lists them all.</summary>
    public CameraGroup cameraGroup { get; set; } = CameraGroup.UI_3;

    public AddRewardParameter SetShowType(ShowRewardType type)
    {
        ShowRewardType = type;
        return this;
    }

    public AddRewardParameter ListenRewardAfterGenerate(Action<List<AbsRewardLogic>> listener)
    {
        rewardGenerated += listener;
        return this;
    }

    public void RemoveItemEmpty() => ItemInfos.RemoveAll(reward => reward.Quantity() <= 0);
}

namespace Vitrail.Player;

/// <summary>
/// Charges the current hero. All prices go through this signal, except those paid with money, with a video or on the server.
/// </summary>
public sealed class CheckAndConsumeResourcesSignal : Signal<CheckAndConsumeResourcesParameter>;

/// <param name="Success">Runs when the price has been taken.</param>
/// <param name="ShouldShowLocation">On a shortage, shows where the resource is found instead of only that it is missing.</param>
public sealed class CheckAndConsumeResourcesParameter(
    ResourcesType Type,
    int Val,
    ConsumeReason Reason,
    Action Success,
    bool ShouldShowLocation = false
)
{
    public CheckAndConsumeResourcesParameter(PotionConfigId potion, int price, ConsumeReason reason, Action success)
        : this(ResourcesType.Potion, price, reason, success) => PotionConfigId = potion;

    public CheckAndConsumeResourcesParameter(EquipmentEssenceId essence, int price, ConsumeReason reason, Action success)
        : this(ResourcesType.EquipmentEssence, price, reason, success) => EquipmentEssenceId = essence;

    public CheckAndConsumeResourcesParameter(EquipmentFragmentID fragment, int price, ConsumeReason reason, Action success)
        : this(ResourcesType.EquipmentFragment, price, reason, success) => EquipmentFragmentId = fragment;

    public CheckAndConsumeResourcesParameter(
        EquipmentCatalystId catalyst,
        int price,
        ConsumeReason reason,
        Action success,
        bool shouldShowLocation = false
    )
        : this(ResourcesType.EquipmentCatalyst, price, reason, success, shouldShowLocation) => EquipmentCatalystId = catalyst;

    public ResourcesType Type { get; } = Type;
    public int Val { get; } = Val;
    public ConsumeReason Reason { get; } = Reason;
    public Action Success { get; } = Success;
    public bool ShouldShowLocation { get; } = ShouldShowLocation;

    /// <summary>Called on a shortage of sapphires or of the card shop's three tickets; other shortages only show a message.</summary>
    public Action? Failure { get; private set; }

    /// <summary>Which one, where a type has several.</summary>
    public PotionConfigId? PotionConfigId { get; }
    public EquipmentEssenceId? EquipmentEssenceId { get; }
    public EquipmentFragmentID? EquipmentFragmentId { get; }
    public EquipmentCatalystId? EquipmentCatalystId { get; }

    /// <summary>Replaces an earlier listener.</summary>
    public CheckAndConsumeResourcesParameter ListenOnFailure(Action listener)
    {
        Failure = listener;
        return this;
    }
}

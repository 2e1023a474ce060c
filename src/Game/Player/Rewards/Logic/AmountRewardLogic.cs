namespace Vitrail.Player;

/// <summary>Some of a thing of which the hero can have any number.</summary>
public abstract class AmountRewardLogic(int value) : AbsRewardLogic
{
    public int value = value;

    public override int Quantity() => value;

    public override bool ShowQuantity() => true;

    public override void IncreaseQuantity(int amount) => value += amount;

    public override bool IsSameInfo(AbsRewardLogic other) => other.GetType() == GetType();
}

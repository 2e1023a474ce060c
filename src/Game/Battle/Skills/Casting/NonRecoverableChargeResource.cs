namespace Vitrail.Battle;

/// <summary>Charges that last for the whole battle.</summary>
public sealed class NonRecoverableChargeResource(int maxCharge) : Resource
{
    private int currentCharge = maxCharge;

    public int MaxCharge { get; private set; } = maxCharge;
    public override bool IsAvailable => currentCharge > 0;

    public override Name ShowName() => Name.Charge;

    public override string ShowReasonForUnavailability() => "Not yet cooldown";

    public override void Update(float dt) { }

    public int GetCurrentCharge() => currentCharge;

    /// <summary>Adds the given number of charges, which are there at once.</summary>
    public void SetMaxCharge(int amount)
    {
        MaxCharge += amount;
        currentCharge += amount;
    }

    protected override void DoConsume() => currentCharge--;
}

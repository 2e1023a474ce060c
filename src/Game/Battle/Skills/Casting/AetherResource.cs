/*
 * Charges a fixed amount to an AetherComponent that keeps the balance itself, so skills given the
 * same component draw on one pool and nothing here changes with time.
 */
namespace Vitrail.Battle;

/// <summary>The aether that a cast spends.</summary>
public sealed class AetherResource(AetherComponent aether, int required) : Resource
{
    public override bool IsAvailable => aether.IsAetherAvailable(required);

    public override Name ShowName() => Name.Aether;

    public override string ShowReasonForUnavailability() => "Not enough aether";

    public override void Update(float dt) { }

    protected override void DoConsume() => aether.Consume(required);
}

/*
 * Pins down the rules of SkillCastingRequirement and the resources it holds. A requirement is
 * castable when its resources are available and its conditions are met, and it reports the first
 * reason that stands in the way. The tests pay resources by name, then drive time by hand through
 * Update or ReduceRemainingTimeBy, so no game world is needed.
 */
namespace Vitrail.Game.Tests.Battle.Skills;

public class CastingRequirementTests
{
    private sealed class Never : Condition
    {
        public bool IsMeet => false;
        public string Reason => "Never";

        public void Update(float dt) { }
    }

    [Fact]
    public void Resources_are_paid_by_name_and_give_the_first_reason()
    {
        // An empty requirement is castable, and -1 stands for "has no charges" in both charge
        // getters.
        var free = SkillCastingRequirement.None;
        Assert.Equal(
            (true, "Unknown", -1, -1f),
            (free.IsCastable, free.Reasons, free.GetCurrentCharge(), free.GetCurrentChargeRemainingPercentage())
        );

        var charges = new NonRecoverableChargeResource(1);
        var skill = new SkillCastingRequirement([new TimeCooldownResource(2), charges], [new Never()]);
        Assert.Equal((false, "Never"), (skill.IsCastable, skill.Reasons));
        // Paying by name leaves the other resources alone, so the charge stays at 1. The running
        // cooldown now hides the "Never" of the condition, because resources are asked first.
        skill.Consume(Resource.Name.Cooldown);
        Assert.Equal(("Not yet cooldown", 1), (skill.Reasons, skill.GetCurrentCharge()));
        Assert.Throws<InvalidOperationException>(() => skill.Consume());
        skill.SetMaxCharge(2);
        // SetMaxCharge adds to the maximum instead of replacing it: 1 + 2 = 3. The current count
        // also rises from 1 to 3, which shows that the refused Consume took no charge.
        Assert.Equal((3, 3), (charges.GetCurrentCharge(), charges.MaxCharge));
        Assert.Throws<NullReferenceException>(() => new SkillCastingRequirement(null!, []));
    }

    [Fact]
    public void Charges_come_back_one_after_the_other()
    {
        var charges = new RecoverableChargeResource(2, 3);
        var skill = new SkillCastingRequirement([new TimeCooldownResource(9), charges], []);
        for (var i = 0; i < 3; i++)
            skill.Consume(Resource.Name.Charge);
        Assert.False(charges.IsAvailable);
        var counts = new List<int>();
        for (var i = 0; i < 9; i++)
        {
            skill.Update(1);
            counts.Add(charges.GetCurrentCharge());
        }
        // One charge returns every 2 seconds, and the count stops at the maximum of 3.
        Assert.Equal([0, 1, 1, 2, 2, 3, 3, 3, 3], counts);

        skill.Consume(Resource.Name.Charge);
        skill.Update(0.5f);
        skill.GetCooldownInfo(out var hasCooldown, out var remaining, out var duration);
        // The remaining value is a fraction: 1.5 of 2 seconds is 0.75. The reload of the charge is
        // reported here, as the 9 second cooldown was never started.
        Assert.Equal((true, 0.75f, 2f), (hasCooldown, remaining, duration));
        Assert.True(skill.GetTimeCooldownResource()!.IsAvailable);
    }

    [Fact]
    public void A_cut_cooldown_keeps_what_is_left_of_the_running_one()
    {
        var cooldown = new TimeCooldownResource(6);
        cooldown.Consume();
        cooldown.AdjustDurationWithRatio(0.5f);
        // Only the duration is halved, to 3. The running 6 seconds stay, so the percentage is 6 /
        // 3 = 2 and can exceed 1.
        Assert.Equal((6f, 2f), (cooldown.Remaining, cooldown.RemainingPercentage));
        cooldown.ReduceRemainingTimeBy(7);
        cooldown.Consume();
        Assert.Equal(3, cooldown.Remaining);
    }
}

namespace Vitrail.Battle;

/// <summary>A stance swap that throws waves of projectiles. Their hits count after the hero's death.</summary>
public class Character3AirSwap1Level2 : Character3StanceSwappingSkill
{
    public Character3AirSwap1Level2(Dependencies dependencies)
        : base(dependencies)
    {
        Volley.AddWaves(this, dependencies.Asset, dependencies.Extras<Info>().emitter);
        AddLoopable(new CleanupTicket(Entity));
    }

    protected override bool IsCasterMustBeAliveForDamageCalculation => false;

    public new class Info : Character3StanceSwappingSkill.Info
    {
        public Character5006Skill1.Emitter emitter = new();
    }
}

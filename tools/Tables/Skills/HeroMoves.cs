namespace Vitrail.Tables;

/// <summary>What all heroes have, and the words for their attacks.</summary>
public abstract partial class HeroMoves(int group) : MoveList(group)
{
    public const int SkillsOfWeapon = 4;

    protected static readonly Style[] Styles = Enum.GetValues<Style>();

    protected static readonly Area WholeScreen = Area.Around(7.5, height: 6);

    /// <summary>Light hits without a hit stop, which would hold the clip back while a large effect runs on.</summary>
    protected static readonly Impact Flurry = Impact.Light with { HitStop = 0 };

    /// <summary>A flurry that keeps its victims in place.</summary>
    protected static readonly Impact Pinning = Flurry with { Reaction = Reactions.Stagger(distance: 0.05, seconds: 0.5, isHard: true) };

    /// <summary>The attack button turns a combo attack into the charge attack when it is held for this long.</summary>
    private const int ChargeHoldFrames = 10;

    /// <summary>The powers of a combo's attacks, by style.</summary>
    private static readonly double[][] ComboPowers = [[0.8, 0.8, 0.9, 0.9, 1.3], [0.95, 0.95, 1.05, 1.6], [1.5, 1.6, 2.3]];

    public override double HitMargin => 0.15;

    /// <summary>Scales the powers of the ground combos, so that a slow hero keeps up with one who strikes from afar.</summary>
    protected virtual double ComboScale => 1;

    protected Hero Hero => HeroTables.All.Single(hero => hero.Group == Group);

    /// <summary>All but the first hero run and dash in a way of their own with each style.</summary>
    private bool HasStances => Group != 1;

    public override string SwingSound(SkillId skill, int index) => $"Swing{(Style)Math.Clamp(skill.Level, 1, 3)}{1 + (skill.MinorId + index) % 3}";

    public override float SwingPitch => Hero.Pitch;

    protected override void DeclareMechanics()
    {
        DeclareMovement();
        DeclareEntrancesAndExits();
        DeclareEquipment();
        DeclarePassives();
        DeclareBuffs();
    }

    /// <summary>Moves victims without a hit stop; a negative distance pulls them in.</summary>
    protected static Impact Dragging(double distance) => Flurry.Pushing(distance) with { Weight = WeightLevel.Heavy };

    protected SkillBuilder Combo(Style style, int number) => Add(SkillCategory.NormalAttack, number, style).Power(Math.Round(ComboScale * ComboPowers[(int)style - 1][number - 1], 2)).Gains(2);

    /// <summary>One jump allows three.</summary>
    protected SkillBuilder AirAttack(Style style, int number) =>
        Add(SkillCategory.AirAttack, number, style).Power(0.8 + 0.2 * number).Gains(2).Class<JumpAttackSkill>(new JumpAttackSkill.JumpAttackInfo { charge = 1 });

    protected SkillBuilder DashAttack(Style style) => Add(SkillCategory.DashAttack, 1, style).Power(1.2).Gains(2);

    /// <summary>Its accept window is read on the clock of the combo attack that it replaces, so it takes no <c>Chain</c>.</summary>
    protected SkillBuilder ChargeAttack(Style style) => Add(SkillCategory.ChargeAttack, 1, style).Power(2.5).Gains(4)
        .AdjustFile(file => (file.acceptWindowStartFrame, file.acceptWindowEndFrame) = (ChargeHoldFrames, 2 * ChargeHoldFrames));

    /// <param name="cooldown">Seconds.</param>
    protected SkillBuilder WeaponSkill(Style style, int number, double power, float cooldown, int? aether = null, int cooldownFrame = 0) =>
        Add(SkillCategory.Skill, number, style).Power(power).Gains(aether == null ? 4 : 0).Costs(new(cooldown, Aether: aether, CooldownFrame: cooldownFrame));

    /// <summary>The move with which the hero takes up a weapon of the style. Its cooldown runs at about a sixth of the speed of others.</summary>
    protected SkillBuilder Swap(Style style, bool inAir = false, string idle = "")
    {
        var swap = Add(inAir ? SkillCategory.AirSwap : SkillCategory.Swap, 1, style).Power(1.5).Costs(new(Cooldown: 0.5f));
        return HasStances ? ToStance(swap, (int)style, idle) : swap;
    }

    protected SkillBuilder Add(SkillCategory category, int number, Style style) => Add(category, number, (int)style, (int)style);
}

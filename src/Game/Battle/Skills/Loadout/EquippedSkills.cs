/*
 * Files a combatant's skills by role and also keeps them together in one list. Each Add method
 * first passes its entry through Equip, which rejects null and appends to AllEquippedSkills, then
 * stores it in a list, a single slot or a dictionary keyed by level. Lookups read those stores:
 * getters of a required role throw when it is empty, so callers ask the matching Is...Equipped
 * method first, while Find, GetDieSkill and GetResurrectSkill return null. The lists and
 * dictionaries are handed out live, so changing one changes the loadout.
 */
namespace Vitrail.Battle;

/// <summary>
/// Everything that one combatant can perform, by role. Filled once by <see cref="LoadoutBuilder"/>. Orders count from 1;
/// the style of an attack is the level of its id.
/// </summary>
public sealed class EquippedSkills(CharacterId? characterId)
{
    /// <summary>
    /// Combo steps of all styles in one sequence, so an order counts across styles. The dictionary
    /// by style holds the same objects, split by level.
    /// </summary>
    private readonly List<EquippedSkill> combos = [];
    private readonly List<EquippedSkill> dashAtks = [];
    private readonly List<EquippedSkill> spawns = [];
    private readonly List<EquippedSkill> dies = [];
    private readonly Dictionary<int, List<EquippedSkill>> combosByStyle = [];
    private readonly Dictionary<int, List<EquippedSkill>> jumpAtksByStyle = [];
    private readonly Dictionary<int, List<EquippedSkill>> dashAtksByStyle = [];
    private readonly Dictionary<int, EquippedSkill> chargeAttackByStyle = [];
    /// <summary>
    /// From here on, each role has a single slot. A second Add call replaces the entry in the slot,
    /// but the earlier one stays in AllEquippedSkills.
    /// </summary>
    private EquippedSkill? backwardDash;
    private EquippedSkill? backwardDashAtk;
    private EquippedSkill? jump;
    private EquippedSkill? secondJump;
    private EquippedSkill? superJump;
    private EquippedSkill? fall;

    /// <summary>In the order in which they were added.</summary>
    public List<EquippedSkill> AllEquippedSkills { get; } = [];
    /// <summary>
    /// Fill it through AddActive. An entry put straight into this list would be missing from
    /// AllEquippedSkills, and Find would not see it.
    /// </summary>
    public List<EquippedSkill> Actives { get; } = [];
    public List<EquippedSkill> Passives { get; } = [];
    /// <summary>
    /// A subset of Passives, filled by AddPassive according to category.
    /// </summary>
    public List<EquippedSkill> GuardBreaks { get; } = [];

    /// <summary>In these four lists the last entry is the primary one.</summary>
    public List<EquippedSkill> ForwardMoves { get; } = [];
    public List<EquippedSkill> BackwardMoves { get; } = [];
    public List<EquippedSkill> ForwardDashes { get; } = [];
    public List<EquippedSkill> AirDashes { get; } = [];

    public int ComboCount => combos.Count;
    public int DashAttackCount => dashAtks.Count;
    /// <summary>
    /// Counted by hand because jump attacks have no flat list, only lists by style.
    /// </summary>
    public int JumpAtkCount { get; private set; }
    public int ChargeAttackCount { get; private set; }

    public bool IsForwardMoveEquipped() => ForwardMoves.Count > 0;

    /// <summary>
    /// With two moves added, the second is returned. An empty list gives null from LastOrDefault,
    /// which becomes the exception.
    /// </summary>
    public EquippedSkill GetForwardMove() => ForwardMoves.LastOrDefault() ?? throw NotSet("ForwardMove");

    public bool IsBackwardMoveEquipped() => BackwardMoves.Count > 0;

    public EquippedSkill GetBackwardMove() => BackwardMoves.LastOrDefault() ?? throw NotSet("BackwardMove");

    public bool IsForwardDashEquipped() => ForwardDashes.Count > 0;

    public EquippedSkill GetForwardDash() => ForwardDashes.LastOrDefault() ?? throw NotSet("ForwardDash");

    public bool IsBackwardDashEquipped() => backwardDash != null;

    public EquippedSkill GetBackwardDash() => backwardDash ?? throw NotSet("BackwardDash");

    public bool IsAirDashEquipped() => AirDashes.Count > 0;

    public EquippedSkill GetAirDash() => AirDashes.LastOrDefault() ?? throw NotSet("airDash");

    public bool IsBackwardDashAtkEquipped() => backwardDashAtk != null;

    public EquippedSkill GetBackwardDashAtk() => backwardDashAtk ?? throw NotSet("BackwardDash atk");

    public bool IsJumpEquipped() => jump != null;

    public EquippedSkill GetJump() => jump ?? throw new InvalidOperationException($"Jump has not been set: {characterId}");

    public bool Is2ndJumpEquipped() => secondJump != null;

    public EquippedSkill Get2ndJump() => secondJump ?? throw NotSet("secondJump");

    public bool IsSuperJumpEquipped() => superJump != null;

    public EquippedSkill GetSuperJump() => superJump ?? throw NotSet("superJump");

    public bool IsFallEquipped() => fall != null;

    public EquippedSkill GetFall() => fall ?? throw NotSet("Fall");

    /// <summary>
    /// With three combos, orders 1 to 3 pass while 0 and 4 fail. GetCombo relies on this check
    /// before it turns order 3 into index 2.
    /// </summary>
    public bool IsComboEquipped(int order) => order >= 1 && order <= combos.Count;

    public EquippedSkill GetCombo(int order) =>
        IsComboEquipped(order) ? combos[order - 1] : throw new InvalidOperationException($"Invalid order of {order}");

    public bool IsDashAtkEquipped(int order) => order >= 1 && order <= dashAtks.Count;

    public EquippedSkill GetDashAtk(int order) => IsDashAtkEquipped(order) ? dashAtks[order - 1] : throw NotSet($"Dash atk{order}");

    /// <summary>
    /// The range check is left to the list's indexer: order 0, or one above the count, throws
    /// ArgumentOutOfRangeException.
    /// </summary>
    public EquippedSkill GetActive(int order) => Actives[order - 1];

    public EquippedSkill GetPassive(int order) => Passives[order - 1];

    public int GetActiveCount() => Actives.Count;

    public List<EquippedSkill> GetSpawns() => spawns;

    public Dictionary<int, List<EquippedSkill>> GetCombosByStyle() => combosByStyle;

    /// <summary>
    /// A style without combos gives null, not an empty list.
    /// </summary>
    public List<EquippedSkill>? GetCombosByStyle(int style) => combosByStyle.GetValueOrDefault(style);

    public Dictionary<int, List<EquippedSkill>> GetJumpAtksByStyle() => jumpAtksByStyle;

    public Dictionary<int, List<EquippedSkill>> GetDashAtksByStyle() => dashAtksByStyle;

    public Dictionary<int, EquippedSkill> GetChargeAttackByStyle() => chargeAttackByStyle;

    /// <summary>The distinct minor ids, in order of first appearance.</summary>
    public List<int> ShowActiveFamily() => MinorIds(Actives);

    public List<int> ShowPassiveFamily() => MinorIds(Passives);

    public List<EquippedSkill> GetPassiveSkills() => PassivesOf(SubParentSkillCategory.Passive);

    /// <summary>
    /// Compares the category itself, whereas the passive and trait queries compare the broader kind
    /// that the category belongs to.
    /// </summary>
    public List<EquippedSkill> GetBuffSkills() => [.. Passives.Where(skill => skill.SkillId.Category == SkillCategory.Buff)];

    public List<EquippedSkill> GetPassiveTraitSkills() => PassivesOf(SubParentSkillCategory.PassiveTrait);

    /// <summary>
    /// The level selects the kind of death: 0 is neutral and 1 is explosive. If several share a
    /// level, the first one added wins.
    /// </summary>
    public EquippedSkill? GetDieSkill(int level) => dies.Find(skill => skill.SkillId.Level == level);

    public bool IsNeutralDieEquipped() => GetDieSkill(0) != null;

    public EquippedSkill GetNeutralDie() => GetDieSkill(0) ?? throw new InvalidOperationException("NeutralDie has not been equipped");

    public bool IsExplosiveDieEquipped() => GetDieSkill(1) != null;

    public EquippedSkill GetExplosiveDie() => GetDieSkill(1) ?? throw new InvalidOperationException("ExplosiveDie has not been equipped");

    /// <summary>The resurrection earned by an advert has the minor id 0.</summary>
    public EquippedSkill? GetResurrectSkill(bool isResurrectWithAds) =>
        Actives.Find(skill => skill.SkillId.Category == SkillCategory.Resurrect && (skill.SkillId.MinorId == 0) == isResurrectWithAds);

    /// <summary>
    /// A resurrection with minor id 0 does not count here, so a loadout with only that one gives
    /// false.
    /// </summary>
    public bool IsResurrectionEquipped() => GetResurrectSkill(isResurrectWithAds: false) != null;

    /// <summary>
    /// Searches every role in the order of adding and returns the first match, or null.
    /// </summary>
    public EquippedSkill? Find(SkillId id)
    {
        foreach (var skill in AllEquippedSkills)
            if (skill.SkillId.Equals(id))
                return skill;
        return null;
    }

    public void AddActive(EquippedSkill skill) => Actives.Add(Equip(skill, "Equip skill is null"));

    public void AddPassive(EquippedSkill skill)
    {
        Passives.Add(Equip(skill, "Equip skill is null"));
        // A death skill thus sits in Passives, in dies and in AllEquippedSkills. AddActive does no
        // such sorting, so GetDieSkill finds only what was added here.
        if (skill.SkillId.Category == SkillCategory.Die)
            dies.Add(skill);
        if (skill.SkillId.Category == SkillCategory.GuardBreak)
            GuardBreaks.Add(skill);
    }

    public void AddSpawn(EquippedSkill skill) => spawns.Add(Equip(skill, "Spawn is null"));

    public void AddForwardMove(EquippedSkill skill) => ForwardMoves.Add(Equip(skill, "move is null"));

    public void AddBackwardMove(EquippedSkill skill) => BackwardMoves.Add(Equip(skill, "move is null"));

    public void AddForwardDash(EquippedSkill skill) => ForwardDashes.Add(Equip(skill, "ForwardDash is null"));

    public void AddBackwardDash(EquippedSkill skill) => backwardDash = Equip(skill, "BackwardDash is null");

    public void AddAirDash(EquippedSkill skill) => AirDashes.Add(Equip(skill, "airDash is null"));

    public void AddBackwardDashAtk(EquippedSkill skill) => backwardDashAtk = Equip(skill, "Backward Dash atk is null");

    public void AddJump(EquippedSkill skill) => jump = Equip(skill, "Jump is null: ");

    public void Add2ndJump(EquippedSkill skill) => secondJump = Equip(skill, "secondJump is null");

    public void AddSuperJump(EquippedSkill skill) => superJump = Equip(skill, "superJump is null");

    public void AddFall(EquippedSkill skill) => fall = Equip(skill, "Fall is null");

    public void AddCombo(EquippedSkill skill)
    {
        combos.Add(Equip(skill, "Combo skill is null"));
        // A combo of level 2 added fourth becomes order 4 overall, and goes to the end of the list
        // for style 2.
        combosByStyle.GetOrAdd(skill.SkillId.Level).Add(skill);
    }

    public void AddJumpAtk(EquippedSkill skill)
    {
        // Must come first, since it is the null check for the lines below that read the skill's
        // id. The result is dropped because there is no flat list to add it to.
        Equip(skill, "Jump is null");
        jumpAtksByStyle.GetOrAdd(skill.SkillId.Level).Add(skill);
        JumpAtkCount++;
    }

    public void AddDashAtk(EquippedSkill skill)
    {
        dashAtks.Add(Equip(skill, "Dash atk is null"));
        dashAtksByStyle.GetOrAdd(skill.SkillId.Level).Add(skill);
    }

    public void AddChargeAttack(EquippedSkill skill)
    {
        Equip(skill, "Charge Attack is null");
        // One entry per style: a later charge attack of the same level replaces the earlier one
        // instead of joining it.
        chargeAttackByStyle[skill.SkillId.Level] = skill;
        ChargeAttackCount++;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that getters can use it after "?? throw".
    /// </summary>
    private static InvalidOperationException NotSet(string role) => new($"{role} has not been set");

    /// <summary>
    /// Minor ids 4, 2, 4 give 4, 2.
    /// </summary>
    private static List<int> MinorIds(List<EquippedSkill> skills) => [.. skills.Select(skill => skill.SkillId.MinorId).Distinct()];

    private List<EquippedSkill> PassivesOf(SubParentSkillCategory kind) =>
        Passives.FindAll(skill => skill.SkillId.Category.ShowSubParentSkillCategory() == kind);

    private EquippedSkill Equip(EquippedSkill skill, string nullMessage)
    {
        // The null check runs before either list is touched, so a failed call leaves the loadout
        // unchanged. Duplicates are not filtered: a skill added twice is listed twice.
        AllEquippedSkills.Add(skill ?? throw new ArgumentNullException(nameof(skill), nullMessage));
        return skill;
    }
}

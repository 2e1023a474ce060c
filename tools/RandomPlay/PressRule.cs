namespace Vitrail.RandomPlay;

/// <summary>
/// A hero who stands free does at once what a lit button says, and no cast comes without a press. A press counts for a cast only once,
/// however long it lasts.
/// </summary>
internal sealed class PressRule : IBattleRule
{
    /// <summary>Until the hero must have acted.</summary>
    private const int FramesToAct = 12;

    /// <summary>Before and after a press, in which another one would make its result unclear.</summary>
    private const int FramesAlone = 20;

    /// <summary>A press that has waited for the hero comes first.</summary>
    private const int FramesToSettle = 3;

    /// <summary>The longest press, and the time for which an early one still counts.</summary>
    private const int FramesToExpire = KeyFight.MaxFramesHeld + 20;

    private const int FramesBetweenPotions = 60;

    /// <summary>A duel's countdown of 8 s casts the finishing move by itself. Less a few frames.</summary>
    private const float SecondsOfCountdown = 7.9f;

    private static readonly string[] FreeStates = ["Idle", "Run"];

    private static readonly Dictionary<string, (string Button, SkillCategory[] Casts)> Meanings = new()
    {
        [GameControls.Attack] = (
            "btn_attack",
            [SkillCategory.NormalAttack, SkillCategory.ChargeAttack, SkillCategory.DashAttack, SkillCategory.DashBackwardAttack]
        ),
        [GameControls.Jump] = ("btn_jump", [SkillCategory.Jump, SkillCategory.SuperJump]),
        [GameControls.Dash] = ("btn_dash", [SkillCategory.Dash, SkillCategory.DashBackward, SkillCategory.AirDash]),
        [GameControls.Skill1] = ("btn_skill1", [SkillCategory.Skill]),
        [GameControls.Skill2] = ("btn_skill2", [SkillCategory.Skill]),
        [GameControls.Skill3] = ("btn_skill3", [SkillCategory.Skill]),
        [GameControls.Heal] = ("btn_heal", [SkillCategory.Healing]),
        [GameControls.Pet] = ("btn_pet", [SkillCategory.PetSummon]),
        [GameControls.Switch] = ("wg_switchWeapon", [SkillCategory.Swap, SkillCategory.AirSwap]),
        [GameControls.Finish] = ("btn_finish", [SkillCategory.FinishMove]),
    };

    private readonly HeadlessBattle battle;
    private readonly Battle.Skills.Character character;
    private readonly HeroStateMachineComponent states;
    private readonly HealthComponent health;
    private readonly HashSet<string> faults = [];
    private readonly Dictionary<SkillCategory, (int Left, int Latest)> presses = [];
    private string? awaited;
    private float secondsCounted;
    private int frame,
        lastPress = -FramesAlone,
        lastBusy,
        lastHealing = -FramesBetweenPotions,
        healthBefore;

    public PressRule(HeadlessBattle battle, Entity hero)
    {
        this.battle = battle;
        states = hero.GetComponent<HeroStateMachineComponent>()!;
        health = hero.GetComponent<HealthComponent>()!;
        character = hero.GetComponent<SkillComponent>()!.Character!;
        character.PostSkillCastEventHandler += (_, cast) => OnCast(cast.SkillId);
    }

    /// <summary>Some weapon skills go on after the hero is free again.</summary>
    public bool IsSkillRunning => character.OngoingSkills().Any(skill => skill.Category == SkillCategory.Skill);

    /// <summary>A second press calls what was thrown back, instead of casting anew.</summary>
    private bool HasThrown => character.OngoingSkills().Any(skill => character.FindOngoingSkill(skill) is Character4Skill3Level2Skill);

    /// <summary>False also while a boss makes its entrance.</summary>
    private bool IsFree => FreeStates.Contains(State) && !states.HeroStateMachine!.IsInputBlocked && battle.HeroInput.EnableInput;

    private string State => states.HeroStateMachine!.GetCurrentStateName();

    /// <summary>A beaten foe waits for the finishing move, which makes the hero forget the presses before.</summary>
    private static bool IsFinishWindowOpen => DieSystem.instance is { IsFinishWindowOpen: true };

    /// <summary>Call before the frame in which the control goes down.</summary>
    public void OnPress(string control)
    {
        if (ActionOf(control) is not { } action)
            return;
        var casts = Meanings[action].Casts;
        presses[casts[0]] = (presses.GetValueOrDefault(casts[0]).Left + 1, frame);
        var isAlone = frame - lastPress >= FramesAlone;
        lastPress = frame;
        awaited =
            isAlone
            && frame - lastBusy > FramesToSettle
            && frame - lastHealing > FramesBetweenPotions
            && IsLit(Meanings[control].Button)
            && !(HasThrown && casts.Contains(SkillCategory.Skill))
                ? action
                : null;
        healthBefore = health.Health;
    }

    public void Update()
    {
        frame++;
        if (!IsFree)
            lastBusy = frame;
        if (BattleUIView.Instance?.fatalityView is { IsCounting: true })
            secondsCounted += Clock.Delta;
        if (awaited == null)
            return;
        if (
            health.Health < healthBefore
            || State is "Modifier" or "BeHit" or "Die"
            || battle.Result != DungeonResult.Undefined
            || IsFinishWindowOpen && awaited != GameControls.Finish
        )
            awaited = null;
        else if (frame - lastPress > FramesToAct)
        {
            faults.Add($"A free hero ignored {awaited}");
            awaited = null;
        }
    }

    public IEnumerable<string> FindFaults() => faults;

    /// <summary>
    /// The control that the press stands for, if any. Over a beaten foe all attacks finish it, and the hero neither jumps nor dashes.
    /// </summary>
    private static string? ActionOf(string control) =>
        control switch
        {
            GameControls.Left or GameControls.Right => null,
            GameControls.Heal or GameControls.Pet => control,
            GameControls.Jump or GameControls.Dash => IsFinishWindowOpen ? null : control,
            GameControls.Finish => IsFinishWindowOpen ? control : null,
            _ => IsFinishWindowOpen ? GameControls.Finish : control,
        };

    private static bool IsLit(string name)
    {
        var button = UserButtonInputLayout.instance?.Owner.FindNearest(name)?.GetInChildren<Button>();
        return button is { IsActive: true, IsGrey: false };
    }

    private void OnCast(SkillId id)
    {
        if (id.Category == SkillCategory.Healing)
            lastHealing = frame;
        if (awaited != null && Meanings[awaited].Casts.Contains(id.Category))
            awaited = null;
        if (id.Category == SkillCategory.FinishMove && secondsCounted >= SecondsOfCountdown)
            return;
        if (
            Meanings.Values.FirstOrDefault(meaning => meaning.Casts.Contains(id.Category)).Casts
            is not [var kind and not SkillCategory.NormalAttack, ..]
        )
            return;
        var (left, latest) = presses.GetValueOrDefault(kind);
        presses[kind] = (left - 1, latest);
        if (left <= 0)
            faults.Add($"{id} came without a press");
        else if (frame - latest > FramesToExpire && frame - lastBusy > FramesToAct)
            faults.Add($"{id} came long after its press");
    }
}

/*
 * Opens the practice map, creates a sandbox with a gate and a hero in it, and runs them with the
 * player's controls. OnStarted spawns the hero through a promise; Control receives him, fills
 * Hero, controls and feet, and only then hooks Step into the sandbox's loop. Step handles input,
 * blows and the gate before each world update, while OnLateFrame sets the feet and moves the point
 * that the camera follows. Until the hero exists, OnLateFrame does nothing.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Puts the room together and plays it.</summary>
public sealed class PracticeRoomView : Component
{
    public const float GateX = 49.6f;

    private const float Start = 5;

    /// <summary>Units that the hero may jump before the camera follows, so that the landing spot stays in view.</summary>
    private const float QuietJump = 2.5f;

    /// <summary>
    /// The height, times and distances equal those in PracticeHero.TakeHit; whoever changes one and
    /// wants both blows alike must change the other.
    /// </summary>
    private static readonly BlastModifierConfig Blow = new()
    {
        weightLevel = nameof(WeightLevel.Ultimate),
        movement = nameof(StaggerModifierConfig.MovementBehavior.OppositeCasterFacing),
        facing = nameof(StaggerModifierConfig.FacingBehavior.Current),
        height = 1.7f,
        timeToPeak = 0.3f,
        timeToGround = 0.3f,
        flightDistance = 3.6f,
        flightMinSpeed = 2,
        rollDistance = 1,
        rollDuration = 0.4f,
        timeToLie = 0.3f,
        lieToIdleDuration = 0.5f,
    };

    private Sandbox sandbox = null!;
    private Dungeons.GateController gate = null!;
    private PracticeControls controls = null!;
    private PracticeFeet feet = null!;

    /// <summary>What the camera follows.</summary>
    private Transform sight = null!;

    /// <summary>Null until the hero has been created.</summary>
    public Skills.Character? Hero { get; private set; }

    protected override void OnStarted()
    {
        var (map, eye) = PracticeYard.Open();
        var follower = eye.Get<Camera2D>()!;
        (follower.LookAhead, follower.SmoothnessY) = (0.25f, 0.16f);
        sight = SceneObject.Create("Sight").Transform;
        sight.Position = new(Start, 0);
        follower.AddTarget(sight);

        sandbox = new(GameContext.First.InjectionBinder.GetInstance<ConfigManager>(), map, follower);
        gate = CreateGate();
        sandbox.Spawn(new(1, 1), Start, Direction.Right, EntityGroup.GROUP_A).Then(Control).Done();
        SoundManager.instance.PlayBgm(Bgm.CharacterSelection);
    }

    protected override void OnFrame()
    {
        // The gamepad has one button for back and dash; here it dashes.
        if (GameControls.WentBack && !Controls.WasPressed(GameControls.Dash) && Scenes.IsKnown(nameof(SceneName.Title)))
            Scenes.Load(nameof(SceneName.Title));
    }

    protected override void OnLateFrame()
    {
        if (Hero == null)
            return;
        var place = Hero.Position;
        // In the air the camera's point stays put as long as the hero is between 0 and 2.5 units
        // above it. From 0, a hero at 2 leaves it at 0, one at 3 pulls it to 0.5, and one who
        // falls to -1 takes it along to -1. On the ground it goes straight to him.
        if (!Hero.IsOnGround)
            place.Y = Math.Clamp(sight.Position.Y, place.Y - QuietJump, place.Y);
        else if (!Hero.GetListModifiers().Any(ThrowModifiers.IsThrow))
            feet.Stand();
        sight.Position = place;
    }

    private Dungeons.DefaultGateController CreateGate()
    {
        var window = Templates.Instantiate(Templates.Find(GateTemplate.Path)!);
        window.Transform.Position = new(GateX, 0);
        return new(gateId: 0, new Dungeons.DefaultDungeonEnvironment(sandbox.Spawner, [(0, window)]));
    }

    private void Control(Entity entity)
    {
        Hero = entity.GetComponent<SkillComponent>()!.Character!;
        var input = (DefaultUserInput)entity.GetComponent<HeroStateMachineComponent>()!.UserInput;
        controls = new(input, entity.GetComponent<MovementComponent>()!);
        feet = new(Hero.SceneObject);
        // Must stay last: Step uses Hero, controls and feet's owner without a null check.
        sandbox.BeforeStep.listeners += Step;
    }

    private void Step(float dt)
    {
        // Polled in the simulation step, ahead of the world's update, so that the hero acts on
        // fresh input.
        controls.Poll();
        if (Controls.WasPressed(GameControls.Skill1))
            TakeBlow(Hero!);
        if (Controls.WasPressed(GameControls.Skill2))
            TurnGate();
        gate.Update(dt);
    }

    private void TakeBlow(Skills.Character hero)
    {
        // The hero stands in for both sides of the blow, and no skill is behind it.
        var info = ModifierInfoFactory.CreateFrom(parentSkill: null, Blow);
        if (sandbox.Damage.CreateModifier(info, new(hero.Entity, hero.Entity, hero.Position, skill: null, skillId: null)) is { } blast)
            hero.AddModifier(blast);
    }

    private void TurnGate()
    {
        if (gate.IsClosed)
            gate.Open();
        else
            gate.Close();
    }
}

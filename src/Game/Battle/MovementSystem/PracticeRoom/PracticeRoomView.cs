namespace Vitrail.Battle;

/// <summary>Puts the room together and plays it.</summary>
public sealed class PracticeRoomView : Component
{
    private const float Start = 5;

    /// <summary>Units that the hero may jump before the camera rises with him; so he sees where he will land.</summary>
    private const float QuietJump = 2.5f;

    private PracticeHero hero = null!;

    /// <summary>What the camera follows.</summary>
    private Transform sight = null!;

    protected override void OnStarted()
    {
        var (map, eye) = PracticeYard.Open();
        var world = new PracticeWorld(map);
        var moves = new PracticeMoves();
        var character = new CharacterId(1, 1);
        var movement = world.Add(character, Templates.Find(CharacterTemplateLoader.ShowPath(character))!, new(Start, 0), moves.RunSpeed);
        hero = new(movement, moves);
        movement.SceneObject.Add(new PracticeHeroLooks(hero, movement.SceneObject));

        // Added here and not earlier, the steps of a frame come after its keys.
        var steps = Owner.Add(new FixedStepRunner(world.Entities, world.Movement));
        steps.Stepping += hero.Step;
        var follower = eye.Get<Camera2D>()!;
        (follower.LookAhead, follower.SmoothnessY) = (0.25f, 0.16f);
        sight = SceneObject.Create("Sight").Transform;
        sight.Position = movement.PositionV3;
        follower.AddTarget(sight);
        var shake = eye.Add(
            new CameraShake
            {
                Strength = new(0.16f, 0.08f),
                Duration = 0.25f,
                Vibrato = 28,
            }
        );
        hero.Began += move =>
        {
            if (move == PracticeMove.Blow)
                shake.Shake();
        };
        SoundManager.instance.PlayBgm(Bgm.CharacterSelection);
    }

    protected override void OnFrame()
    {
        // The gamepad goes back and dashes with one button; here it dashes.
        if (GameControls.WentBack && !Controls.WasPressed(GameControls.Dash) && Scenes.IsKnown(nameof(SceneName.Title)))
            Scenes.Load(nameof(SceneName.Title));
        hero.Listen();
    }

    protected override void OnLateFrame()
    {
        var place = hero.Movement.PositionV3;
        if (!hero.Movement.IsGrounded)
            place.Y = Math.Clamp(sight.Position.Y, place.Y - QuietJump, place.Y);
        sight.Position = place;
    }
}

namespace Vitrail.Battle;

/// <summary>Puts the room together and plays it.</summary>
public sealed class PracticeRoomView : Component
{
    private const float Start = 5;

    private PracticeHero hero = null!;

    protected override void OnCreated()
    {
        var (map, eye) = PracticeYard.Open();
        var world = new PracticeWorld(map);
        var moves = new PracticeMoves();
        var character = new CharacterId(1, 1);
        var movement = world.Add(character, Templates.Find(CharacterTemplateLoader.ShowPath(character))!, new(Start, 0), moves.RunSpeed);
        hero = new(movement, moves);
        movement.SceneObject.Add(new PracticeHeroLooks(hero, movement.SceneObject));

        var steps = Owner.Add(new SteadySteps(world.Entities, world.Movement));
        steps.Stepping += hero.Step;
        var follower = eye.Get<Camera2D>()!;
        (follower.LookAhead, follower.SmoothnessY) = (0.25f, 0.38f);
        follower.AddTarget(movement.Transform);
        var shake = eye.Add(new CameraShake { Strength = new(0.16f, 0.08f), Duration = 0.25f, Vibrato = 28 });
        hero.Began += move => { if (move == PracticeMove.Blow) shake.Shake(); };
    }

    protected override void OnFrame()
    {
        if (GameControls.WentBack && Scenes.IsKnown(nameof(SceneName.Title))) Scenes.Load(nameof(SceneName.Title));
        hero.Listen();
    }
}

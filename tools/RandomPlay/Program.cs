/*
 * Runs one of two seeded checks, a roam through the menus or a series of battles, as the first
 * argument selects. Each prints its faults and a summary, and its result becomes the exit code: 0
 * when it passes, 1 when not. Arguments that fit neither form print the usage and give 2.
 */
using Vitrail.RandomPlay;

const string Usage = """
    Presses whatever can be pressed, while hours pass and the backend misbehaves.
      new|middle|late SEED FRAMES
    Presses random keys in battles of ten seconds: among foes, against bosses, in the tower, in duels and in trials.
      fight HERO SEED BATTLES
    The exit code is 1 after an error, a screen without a way out, a negative balance or a save that doesn't load; in
    battles also after a broken IBattleRule, and if the hero was immune for longer than by dashing all the time.
    """;

// Text that isn't a whole number becomes -1, which each range below rejects, so "new x 100" ends
// at the usage text and not in an exception.
int[] numbers = [.. args.Skip(1).Select(text => int.TryParse(text, out var number) ? number : -1)];
switch (args.FirstOrDefault(), numbers)
{
    case ("new" or "middle" or "late", [>= 0 and var seed, >= 0 and var frames]):
        return Roam(seed, Enum.Parse<SaveAge>(args[0], ignoreCase: true), frames);
    case ("fight", [>= 1 and <= 5 and var hero, >= 0 and var seed, >= 1 and var battles]):
        return Fight(hero, seed, battles);
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}

static int Roam(int seed, SaveAge age, int frames)
{
    using var run = new RandomRun(seed, age);
    // The constructor has already started the game, so faults can exist before anything listens to
    // Found. They are printed first, and the handler then gets only later ones.
    foreach (var fault in run.Faults.Values)
        Print(fault);
    run.Found += Print;
    run.Play(frames);
    Console.WriteLine($"{run.Screens.Count} screens: {string.Join(' ', run.Screens)}");
    Console.WriteLine($"\nNever opened: {string.Join(' ', run.UnseenScreens)}");
    Console.WriteLine($"\n{run.Faults.Count} faults");
    return run.Faults.Count == 0 ? 0 : 1;

    static void Print(string fault) => Console.WriteLine($"{fault}\n");
}

static int Fight(int hero, int seed, int battles)
{
    const int battlesOfDashing = 20;
    float dashing;
    // The same hero and seed, only dashing, give the limit for immunity. This run is disposed of
    // before the next is created.
    using (var run = new KeyFight(hero, seed))
    {
        run.Play(battlesOfDashing, dashesOnly: true);
        dashing = run.ImmuneShare;
    }
    using var fight = new KeyFight(hero, seed);
    fight.Play(battles);
    fight.Faults.ForEach(Console.WriteLine);
    Console.WriteLine(
        $"Hero {hero}: immune {fight.ImmuneShare:0.0%} of the time, by dashing {dashing:0.0%}; {fight.Wins} wins, {fight.Deaths} deaths, {fight.Faults.Count} battles with new faults"
    );
    return fight.Faults.Count == 0 && fight.ImmuneShare < dashing ? 0 : 1;
}

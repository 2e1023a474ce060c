/*
 * Plays chapters in order by pressing the game's own buttons through Player. PlayChapter wins each
 * battle, opens the star chests, visits the other modes and prints a row of the report; Win
 * repeats PlayNode until the node is won. PlayNode does the chores, waits for enough stamina and
 * fights. A DeadEndException from anywhere below ends the career, and Play lists it among the
 * faults.
 */
using Vitrail.Tables;
using static Vitrail.Playtest.CareerGame;

namespace Vitrail.Playtest;

/// <summary>Plays the adventure from a new save, as a player who buys nothing.</summary>
internal sealed class CareerRun
{
    /// <summary>
    /// Checked between tries, so a retry from the lose screen can carry the count past it.
    /// </summary>
    private const int MaxLossesAtNode = 12;

    private static readonly TimeSpan WaitingStep = TimeSpan.FromMinutes(5),
        MaxWait = TimeSpan.FromDays(1);

    private readonly CareerGame game;
    private readonly Player player;
    private readonly Chores chores;
    private ChapterReport report = new();

    private CareerRun(CareerGame game, CareerOptions options)
    {
        this.game = game;
        player = new(game, options);
        chores = new(player);
        // The handler reads the field at each call, so battles after a chapter's end go to the new
        // report.
        player.BattleEnded += battle => report.Battles.Add(battle);
        if (options.IsTraced)
            player.BattleEnded += battle => Console.WriteLine(ChapterReport.Describe(battle));
    }

    /// <summary>False after a dead end or a logged error.</summary>
    public static bool Play(CareerOptions options)
    {
        using var game = new CareerGame(options);
        // Logged errors and a dead end share this list, and an empty one is what makes Play
        // succeed.
        var faults = game.Run.Errors;
        try
        {
            new CareerRun(game, options).PlayChapters(options);
        }
        catch (DeadEndException deadEnd)
        {
            faults.Add($"{deadEnd.Message}\n  {string.Join("\n  ", game.LastLogLines)}");
        }
        foreach (var (fault, count) in faults.CountBy(fault => fault))
            Console.WriteLine($"! {count} x {fault}");
        return faults.Count == 0;
    }

    private void PlayChapters(CareerOptions options)
    {
        Console.WriteLine(ChapterReport.Header);
        player.Press(game.IsResumed ? "btn_continue" : "btn_newGame");
        player.ReturnTo<MainScenePopup>();
        // A hero who is not being played may still be locked. Chapters are then won with the
        // current one until he is free, even beyond options.Chapters.
        if (PlayedHero.groupId.ToCharacter() != options.Hero)
        {
            for (var chapter = 1; !Utils.IsCharacterUnlocked(options.Hero, Shared<UserData>(), Configs); chapter++)
                PlayChapter(chapter);
            SwitchTo(options.Hero);
        }
        // Counting from 1 again is cheap: PlayChapter returns at once for chapters already won.
        for (var chapter = 1; chapter <= options.Chapters; chapter++)
            PlayChapter(chapter);
    }

    private void SwitchTo(Character hero)
    {
        Console.WriteLine($"{hero} takes over.");
        player.NextHero = hero;
        player.Press("avatarContainer");
        player.Press("btn_right");
        player.Until($"play as {hero}", () => PlayedHero.groupId.ToCharacter() == hero);
        player.ReturnTo<MainScenePopup>();
    }

    private void PlayChapter(int chapter)
    {
        // Battles are numbered from 1 through the adventure. If a chapter had 10, chapter 2 would
        // run from 11 to 20.
        var lastBattle = chapter * ProgressionCurve.BattlesInChapter;
        // A won last battle stands for the whole chapter, so its chests, challenges and report row
        // are skipped too.
        if (IsWon(ProgressionCurve.PlaceOf(lastBattle)))
            return;
        for (var battle = lastBattle - ProgressionCurve.BattlesInChapter + 1; battle <= lastBattle; battle++)
            Win(battle);
        OpenStarChests(ProgressionCurve.PlaceOf(lastBattle));
        new Challenges(player).Visit();
        player.ReturnTo<MainScenePopup>();
        Console.WriteLine(report.Row(lastBattle));
        report = new();
        // After the last battle of a difficulty the first node of the next must be open. The
        // second condition leaves out the end of the adventure, where no next battle exists.
        if (lastBattle % ProgressionCurve.BattlesInDifficulty == 0 && lastBattle < ProgressionCurve.LastBattle)
            ExpectOpen(ProgressionCurve.PlaceOf(lastBattle + 1));
    }

    private static void ExpectOpen(DungeonId first)
    {
        if (PlayedHero.worldMapData.GetNodeProgress(first).status == NodeStatus.Lock)
            throw new DeadEndException($"{first.Difficulty - 1} is won, but {first.Difficulty} is still locked.");
        Console.WriteLine($"{first.Difficulty - 1} is won and {first.Difficulty} is open.");
    }

    /// <summary>The player retries a first loss from the lose screen. From then on he repeats the node before it between tries.</summary>
    private void Win(int battle)
    {
        var id = ProgressionCurve.PlaceOf(battle);
        if (!IsWon(id))
            PlayNode(id, retries: true);
        // Nodes won before, as in a resumed career, skip both the first try and this loop.
        while (!IsWon(id))
        {
            if (LossesAt(id) >= MaxLossesAtNode)
                throw new DeadEndException(
                    $"{id} was lost {LossesAt(id)} times, at last with power {Power} of {NodeOf(id).recommendedCP}."
                );
            // The first battle has no node before it, so it is simply tried again.
            if (battle > 1)
                PlayNode(ProgressionCurve.PlaceOf(battle - 1));
            PlayNode(id);
        }
    }

    private void PlayNode(DungeonId id, bool retries = false)
    {
        chores.Claim();
        chores.DrawCards();
        chores.Equip();
        chores.RaisePet();
        // The chores come before the wait and the map, so the hero enters the fight with what they
        // gave him.
        WaitForLanterns(NodeOf(id).costStamina);
        ShowOnMap(id);
        player.Press($"the node {id}", () => NodeView(id)?.Get<WorldmapNodeView>()!.objectClick.Owner);
        player.Press("btn_start");
        // The first fight always runs. The second needs a loss, the caller's leave and stamina for
        // another entry; otherwise pressing the retry button is not attempted.
        if (!player.Fight().IsWon && retries && PlayedHero.StaminaKeyData.CurrentKeyNow() >= NodeOf(id).costStamina)
            player.Fight("btn_retry");
        player.ReturnTo<MainScenePopup>();
    }

    private static SceneObject? NodeView(DungeonId id) => Player.Find<WorldmapNodeView>(view => id.Equals(view.DungeonId));

    private void ShowOnMap(DungeonId id)
    {
        player.Open<WorldmapPopup>("btnAdventure");
        var map = (WorldmapPopup)Player.TopScreen!;
        if (map.Region.Difficulty != id.Difficulty)
            map.ChangeDifficulty(id.Difficulty);
        // The map turns one region at a time until the node has a view: right if the node lies
        // beyond the region's last one, else left. The difficulty has to match first, as these
        // buttons do not change it here.
        while (NodeView(id) == null)
            player.Press(id.IsTrulyBiggerThan(map.Region.Nodes.Last()) ? "btn_right" : "btn_left");
    }

    private void OpenStarChests(DungeonId id)
    {
        ShowOnMap(id);
        // ToList fixes the set of chests before the presses, which may change the scene being
        // searched.
        foreach (var chest in Scenes.FindAll<StarChestView>().ToList())
        {
            player.Press("a star chest", () => chest.Owner);
            player.ReturnTo<WorldmapPopup>();
        }
    }

    private void WaitForLanterns(int cost)
    {
        // Time passes in five-minute steps and is added to the report. The limit is tested before
        // each step, so 24 hours exactly still allows one more and 24:05 gives up.
        for (var waited = TimeSpan.Zero; PlayedHero.StaminaKeyData.CurrentKeyNow() < cost; waited += WaitingStep)
        {
            if (waited > MaxWait)
                throw new DeadEndException("The Lanterns do not come back.");
            game.Pass(WaitingStep);
            report.Waited += WaitingStep;
        }
    }
}

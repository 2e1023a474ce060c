using Vitrail.Tables;
using static Vitrail.Playtest.CareerGame;

namespace Vitrail.Playtest;

/// <summary>Plays the adventure on Normal from a new save, as a player who buys nothing.</summary>
internal sealed class CareerRun
{
    private const int MaxLossesAtNode = 12;

    /// <summary>The player tries a lost node again at once, and from then on repeats the node before it between tries.</summary>
    private const int LossesBeforeRepeating = 2;

    private static readonly TimeSpan WaitingStep = TimeSpan.FromMinutes(5),
        MaxWait = TimeSpan.FromDays(1);

    private readonly CareerGame game;
    private readonly Player player;
    private readonly Chores chores;
    private ChapterReport report = new();

    private CareerRun(CareerGame game, bool isTraced)
    {
        this.game = game;
        player = new(game);
        chores = new(player);
        player.BattleEnded += battle => report.Battles.Add(battle);
        if (isTraced)
            player.BattleEnded += battle => Console.WriteLine(ChapterReport.Describe(battle));
    }

    /// <summary>False after a dead end or a logged error.</summary>
    public static bool Play(CareerOptions options)
    {
        using var game = new CareerGame(options);
        var faults = game.Run.Errors;
        try
        {
            new CareerRun(game, options.IsTraced).PlayChapters(options.Chapters);
        }
        catch (DeadEndException deadEnd)
        {
            faults.Add($"{deadEnd.Message}\n  {string.Join("\n  ", game.LastLogLines)}");
        }
        foreach (var (fault, count) in faults.CountBy(fault => fault))
            Console.WriteLine($"! {count} x {fault}");
        return faults.Count == 0;
    }

    private void PlayChapters(int chapters)
    {
        Console.WriteLine(ChapterReport.Header);
        player.Press(game.IsResumed ? "btn_continue" : "btn_newGame");
        player.ReturnTo<MainScenePopup>();
        for (var chapter = 1; chapter <= chapters; chapter++)
            PlayChapter(lastBattle: chapter * ProgressionCurve.BattlesInChapter);

        var firstOnHard = ProgressionCurve.PlaceOf(ProgressionCurve.BattlesInDifficulty + 1);
        if (chapters < ProgressionCurve.ChaptersInDifficulty)
            return;
        if (PlayedHero.worldMapData.GetNodeProgress(firstOnHard).status == NodeStatus.Lock)
            throw new DeadEndException("Normal is won, but Hard is still locked.");
        Console.WriteLine("Normal is won and Hard is open.");
    }

    private void PlayChapter(int lastBattle)
    {
        if (IsWon(ProgressionCurve.PlaceOf(lastBattle)))
            return;
        for (var battle = lastBattle - ProgressionCurve.BattlesInChapter + 1; battle <= lastBattle; battle++)
            Win(battle);
        OpenStarChests(ProgressionCurve.PlaceOf(lastBattle));
        new Challenges(player).Visit();
        player.ReturnTo<MainScenePopup>();
        Console.WriteLine(report.Row(lastBattle));
        report = new();
    }

    private void Win(int battle)
    {
        var id = ProgressionCurve.PlaceOf(battle);
        for (var losses = 0; !IsWon(id); losses++)
        {
            if (losses == MaxLossesAtNode)
                throw new DeadEndException($"{id} was lost {losses} times, at last with power {Power} of {NodeOf(id).recommendedCP}.");
            if (losses >= LossesBeforeRepeating && battle > 1)
                PlayNode(ProgressionCurve.PlaceOf(battle - 1));
            PlayNode(id);
        }
    }

    private void PlayNode(DungeonId id)
    {
        chores.Claim();
        chores.DrawCards();
        chores.Equip();
        chores.RaisePet();
        WaitForLanterns(NodeOf(id).costStamina);
        ShowOnMap(id);
        player.Press($"the node {id}", () => NodeView(id)?.Get<WorldmapNodeView>()!.objectClick.Owner);
        player.Press("btn_start");
        player.Fight();
        player.ReturnTo<MainScenePopup>();
    }

    private static SceneObject? NodeView(DungeonId id) => Player.Find<WorldmapNodeView>(view => id.Equals(view.DungeonId));

    private void ShowOnMap(DungeonId id)
    {
        player.Open<WorldmapPopup>("btnAdventure");
        var map = (WorldmapPopup)Player.TopScreen!;
        if (map.Region.Difficulty != id.Difficulty)
            map.ChangeDifficulty(id.Difficulty);
        while (NodeView(id) == null)
            player.Press(id.IsTrulyBiggerThan(map.Region.Nodes.Last()) ? "btn_right" : "btn_left");
    }

    private void OpenStarChests(DungeonId id)
    {
        ShowOnMap(id);
        foreach (var chest in Scenes.FindAll<StarChestView>().ToList())
        {
            player.Press("a star chest", () => chest.Owner);
            player.ReturnTo<WorldmapPopup>();
        }
    }

    private void WaitForLanterns(int cost)
    {
        for (var waited = TimeSpan.Zero; PlayedHero.StaminaKeyData.CurrentKeyNow() < cost; waited += WaitingStep)
        {
            if (waited > MaxWait)
                throw new DeadEndException("The Lanterns do not come back.");
            game.Pass(WaitingStep);
            report.Waited += WaitingStep;
        }
    }
}

/*
 * Checks that trying out a costume or a character leaves the save untouched and leads back to the
 * popup it belongs to. The single test compares the written save before and after a trial, for
 * both kinds and for a win and a loss. Win and Lose drive the battle to its end through DieSystem
 * and wait for the popup that follows.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class TrialTests : SavedGameRun
{
    private static DungeonLogicBehaviour Battle => (DungeonLogicBehaviour)Logic.instance!;

    [Theory]
    [InlineData(false, true)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void A_trial_leaves_the_players_game_as_it_was_and_leads_back(bool isCostume, bool isWon)
    {
        Enter();
        var potion = new PotionConfigId(PotionType.Health, 1);
        Hero.potionData.AddPotion(potion, 3);
        List<string> counted = [];
        // Registered before the trial starts, so progress reported at any point of it lands in the
        // list, which must stay empty.
        Shared<AchievementLogic>().ListenOnUpdateProgressMetric((metric, _, _) => counted.Add($"{(MetricName)metric}"));
        // Read after the potions are added and before the trial, so the three potions are part of
        // what must be preserved.
        var before = ReadSave();

        if (isCostume)
            Get<TryCostumeSignal>().Dispatch([new(CostumeType.Body, 24)]);
        else
            Get<TryNewCharacterSignal>().Dispatch(Character.Morvak, PlayStyle.WeaponStyle1);
        StepUntil(() => Logic.instance?.EntityToControl != null && !Shared<SceneLoader>().IsLoading);
        // Drinks a potion during the trial. If it were taken from the player's own stock, the save
        // would differ afterwards.
        Get<HealingSignal>().Dispatch(new(new("1_Healing1_1"), potion));
        if (isWon)
            Win(heroName: isCostume ? Hero.displayName : "Morvak");
        else
            Lose();

        Assert.Empty(counted);
        Assert.Equal(before, ReadSave());
        Press("btn_exit");
        StepUntil(() => isCostume ? IsShown<NewCostumePopup>() : IsShown<CharacterSelectionPopup>());
    }

    /// <summary>The save without its clocks.</summary>
    private static string ReadSave()
    {
        // Sets both clocks to zero on the live objects before writing, so passing time cannot make
        // two reads differ.
        Hero.playTime = Player.lastTimePlayed = 0;
        return Json.Write(Player);
    }

    private void Win(string heroName)
    {
        // Each round kills the foes present and moves the hero a little forward, so that foes who
        // appear later are dealt with too, until the win popup shows.
        StepUntil(() =>
        {
            var hero = Battle.LiveHero!;
            HeadlessBattle.FoesOf(hero, Battle).ForEach(foe => DieSystem.Kill(foe, hero));
            hero.GetComponent<MovementComponent>()!.MoveOnGround(0.1f);
            return Scenes.FindFirst<DungeonWinPopup>() != null;
        });
        Step(5);
        var panel = Scenes.FindFirst<DungeonWinPopup>()!.Owner;
        Assert.Equal(heroName, panel.FindDeepChild("expProgress")!.FindDeepChild("lb_name")!.Get<Label>()!.Text);
        // A trial offers no way on but the exit, so no other button may be visible.
        Assert.Equal(
            ["btn_exit"],
            panel.GetAllInChildren<Button>().Where(button => button.Owner.ActiveInScene).Select(button => button.Owner.Name)
        );
    }

    private void Lose()
    {
        DieSystem.Kill(Battle.LiveHero!, Battle.LiveHero!);
        StepUntil(() => Scenes.FindFirst<DungeonLosePopup>() != null);
        Step(1);
    }
}

namespace Vitrail.Game.Tests;

public sealed class BattleLockTests : OutcomeRun
{
    [Fact]
    public void The_lock_drops_held_input_and_stops_the_monsters_until_it_is_released()
    {
        var monster = EnterAndMeetMonster();
        var ai = monster.GetComponent<AIComponent>()!;
        ai.manualEnable = true;
        Battle.HeroInput.StartComboAttack();

        Battle.Get<DisableInputAndAISignal>().Dispatch(true);
        Assert.Equal((false, false, false), (Battle.HeroInput.IsInputAttack(), Battle.HeroInput.EnableInput, ai.Enable));

        Battle.Get<DisableInputAndAISignal>().Dispatch(false);
        Assert.True(Battle.HeroInput.EnableInput && ai.Enable);
    }

    [Fact]
    public void A_developer_toggle_hides_only_what_it_names()
    {
        var monster = BodyOf(EnterAndMeetMonster());
        var terrain = Battle.Get<SceneObject>(DungeonContextInjectionName.MapTerrain);

        Battle.Get<ToggleEntityDevSignal>().Dispatch(false, DevToolToggleEntityType.MONSTER);
        Battle.Get<ToggleTerrainDevSignal>().Dispatch(false);
        Battle.Get<ChangeBgColorGameplayDevSignal>().Dispatch(true, Color.White);

        Assert.Equal((false, false, true), (monster.Active, terrain.Active, BodyOf(Battle.Hero).Active));
        Assert.Equal(Color.White, Battle.Driver.camera.Get<Camera>()!.Background);
    }

    /// <summary>Its game time goes on.</summary>
    [Fact]
    public void A_combo_outlasts_the_towers_pause()
    {
        Battle.Enter(new("1000_101_Normal"));
        var combo = Battle.Hero.GetComponent<ComboCounterComponent>()!;
        (combo.comboCounter, combo.delayToReset) = (5, ComboCounterSystem.COMBO_HOLD);

        var pause = Pause();
        Battle.Step(180);
        Press(pause, "btn_continue");
        Battle.Step(30);
        Assert.Equal(5, combo.comboCounter);

        Battle.Step(90);
        Assert.Equal(0, combo.comboCounter);
    }

    private static SceneObject BodyOf(Entity entity) => entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject!;

    private Entity EnterAndMeetMonster()
    {
        Battle.Enter(FirstNode);
        Battle.StepUntil(() =>
        {
            Battle.Hero.GetComponent<MovementComponent>()!.MoveOnGround(0.1f);
            return Battle.Monsters.Count > 0;
        });
        return Battle.Monsters[0];
    }
}

/*
 * Checks how a pet enters a battle and how its effects are attached to its model. The first test
 * runs a headless battle until the spawn signal has linked pet and hero; the second builds a small
 * model by hand and switches its show-off effects on.
 */
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

public sealed class PetBattleTests
{
    [Fact]
    public void The_spawn_command_places_the_equipped_pet_and_links_it_to_its_hero()
    {
        using var battle = new HeadlessBattle();
        var hero = BattleLauncher.CreateEquippedHero();
        battle.Enter(new("4_1_Normal"), hero);
        // The link must be on the hero before the signal, because the spawned pet is read from it.
        var link = new PetSpawnedComponent();
        battle.Hero.AddComponent(link);

        battle.Get<SpawnEquippedPetSignal>().Dispatch(battle.Hero);
        battle.StepUntil(() => link.PetEntity != null);
        // Further steps give the new pet time to cause errors.
        battle.Step(30);

        Assert.Same(PetUtils.GetPetEquipped(hero), link.PetEntity!.GetComponent<PetComponent>()!.PetCollectData);
        Assert.Same(battle.Hero, link.PetEntity.GetComponent<PetOwnerComponent>()!.Owner);
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void Show_off_effects_start_hidden_and_incomplete_entries_are_skipped()
    {
        const string sparkle = "Effect/Effect_UI/Common/Sparkle";
        using var battle = new HeadlessBattle();
        var editor = new PetEffectEditor
        {
            fx =
            [
                new() { joint = "Head", template = sparkle },
                new()
                {
                    joint = "Head",
                    template = sparkle,
                    isShowOff = true,
                },
                new() { joint = "Head" },
                new() { joint = "Tail", template = sparkle },
            ],
        };
        // Two of the four entries survive: one lacks a template and one names a joint that the
        // model does not have.
        var model = Templates.Instantiate(new SceneObject("pet", editor).With(new SceneObject("Head")), GameContext.Latest.view.Owner);
        var effects = model.FindChild("Head")!.Children;
        Assert.Equal([true, false], effects.Select(effect => effect.Active));

        PetEffectEditor.CheckEnableShowOffFx(model, true);

        Assert.Equal([true, true], effects.Select(effect => effect.Active));
    }
}

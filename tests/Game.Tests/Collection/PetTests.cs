/*
 * Follows pets through training, evolution, equipping and the screens that show them. Actions are
 * sent as signals through Send, with Upgrade and Evolve as short forms, and their outcome is read
 * from the pet, the hero's currencies, the messages in Told or the labels in the scene. AddPet and
 * Fund set up levels and means directly, without paying for them. Several tests rest on the main
 * action being the first name in Buttons.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Vitrail.Game.Tests;

public sealed class PetTests : EquipmentRun
{
    /// <summary>
    /// Names stay in the order in which the scene finds them, main action first, which the expected
    /// strings and the calls that take the first name depend on.
    /// </summary>
    private static string Buttons =>
        string.Join(' ', Scenes.FindAll<AbsPetButton>().Where(button => button.Owner.ActiveInScene).Select(button => button.Owner.Name));

    private PetConfig Table => Tables.GetConfig<PetConfig>();

    [Fact]
    public void A_pet_grows_through_an_evolution_and_pays_for_each_step_once()
    {
        var pet = AddPet(level: 9);
        Fund(heroLevel: 11, nectar: 1000, oculus: 5);
        var attacks = new List<float> { PetUtils.GetMainAttack(pet, Tables) };

        // The pet goes from 9 to 10, evolves at 10 and goes on to 11. Each step has to leave a
        // save behind.
        foreach (var step in new[] { Upgrade, Evolve, Upgrade })
        {
            step(pet);
            attacks.Add(PetUtils.GetMainAttack(pet, Tables));
            Assert.True(IsSaved());
        }

        // Only the two upgrades cost nectar, at the prices listed under the levels they lead to.
        // The evolution takes one oculus, 5 - 1 = 4.
        var nectar = Table.GetPetUpgradeInfo(10)!.Source + Table.GetPetUpgradeInfo(11)!.Source;
        Assert.Equal((11, 1, 1000 - nectar, 4), (pet.enhanceLevel, pet.evolveLevel, Hero.GetNectar(), Hero.GetOculus()));
        // Holds only for strictly rising values: 5, 5, 6 would shrink to 5, 6 and fail.
        Assert.Equal(attacks.Distinct().Order(), attacks);
        Assert.Empty(Told);
    }

    [Fact]
    public void Every_step_shows_more_attack()
    {
        var pet = AddPet();
        var shown = new List<int>();
        // Each round either evolves or adds a level, never both. The loop ends once the level has
        // passed the limit, so the limit itself is still recorded.
        for (var last = Table.FindLimitLevel(); pet.enhanceLevel <= last; )
        {
            // Compared as whole numbers, so a gain too small to change the integer counts as a
            // failure.
            shown.Add(Numbers.ToInt(PetUtils.GetMainAttack(pet, Tables)));
            if (PetUtils.IsCanEvolve(pet, Tables))
                pet.IncreaseOculus();
            else
                pet.IncreaseLevel();
        }
        Assert.Equal(shown.Distinct().Order(), shown);
    }

    [Fact]
    public void A_refused_action_changes_nothing_and_says_why()
    {
        var (worn, evolved) = (AddPet(), AddPet(level: 10));
        evolved.IncreaseOculus();
        Send<EquipPetSignal>(worn);
        // One nectar is too little for an upgrade and no oculus rules out evolving, while hero
        // level 10 holds back the pets that need 11 or 20.
        Fund(heroLevel: 10, nectar: 1, oculus: 0);
        (Action<PetCollectData> Act, PetCollectData Pet, string Reason)[] cases =
        [
            (Upgrade, worn, "sources of Nectar"),
            (Upgrade, AddPet(level: 10), "It can’t get stronger. Evolve it"),
            (Upgrade, evolved, "Your hero must reach level 11 first"),
            (Upgrade, AddPet(level: Table.FindLimitLevel()), "It can’t grow any further"),
            (Upgrade, new(worn.petConfigId, worn.collectId), "You no longer have this companion"),
            (Evolve, AddPet(level: 10), "sources of Oculus"),
            (Evolve, AddPet(level: 20), "Your hero must reach level 20 first"),
            (Evolve, evolved, "This companion can’t evolve right now"),
            (Send<EquipPetSignal>, worn, "This companion is already with you"),
            (Send<UnEquipPetSignal>, evolved, "This companion isn’t with you"),
        ];

        foreach (var (act, pet, reason) in cases)
        {
            // The 1 is the nectar given above and worn is the pet equipped above; no case may
            // change either.
            var before = (pet.enhanceLevel, pet.evolveLevel, 1, worn);
            // The comparison below wants exactly one message, so those of the case before must go.
            Told.Clear();
            act(pet);
            Assert.Equal([reason], Told);
            Assert.Equal(before, (pet.enhanceLevel, pet.evolveLevel, Hero.GetNectar(), PetUtils.GetPetEquipped(Hero)!));
        }
    }

    [Fact]
    public void Equipping_replaces_the_pet_and_is_saved_like_unequipping()
    {
        var (first, second) = (AddPet(), AddPet());
        Send<EquipPetSignal>(first);
        // Asks about the save of the first equip here, so that the check below speaks for the
        // second.
        IsSaved();

        Send<EquipPetSignal>(second);
        Assert.Equal((second, true), (PetUtils.GetPetEquipped(Hero), IsSaved()));

        Send<UnEquipPetSignal>(second);
        Assert.Equal((null, true), (PetUtils.GetPetEquipped(Hero), IsSaved()));
    }

    [Fact]
    public void Skill_texts_give_the_power_of_the_rarity_and_the_gain_of_each_higher_one()
    {
        var skills = PetUtils.GetSkillIds(AddPet(rarity: Rarity.Legendary), Tables);

        var lines = Plain(PetUtils.GetFullSkillDesc(skills[0], isUnlock: true, Tables)).Split('\n');

        // A legendary pet has one rarity left above it, hence a single line of gains after the
        // description.
        Assert.Equal("Runs through the foes ahead for 1,600% damage. Ready again after 8\u00a0s.", lines[0]);
        Assert.Equal(["Lv.6: Damage +150% (Opens at Ultimate)"], lines[1..]);
        // At level 6 nothing higher is left, so the text is empty.
        Assert.Equal("", PetUtils.GetSkillLevelUpDesc(skills[0] with { Level = 6 }, isUnlock: true, Tables));
    }

    [Fact]
    public void The_skill_list_tells_which_rarity_unlocks_a_skill()
    {
        var list = Templates.Instantiate(PetSkillContainer.Build("skills"), GameContext.Latest.view.Owner);

        list.Get<PetSkillContainer>()!.Show(AddPet(rarity: Rarity.Magic), HeroId, showSkillLevel: false);

        var texts = list.GetAllInChildren<Label>().Where(label => label.Owner.Name == "des_skill");
        // Only the first line of each text counts, because later lines may name the rarity of a
        // future gain. For a magic pet just the third skill is still closed.
        Assert.Equal([false, false, true], texts.Select(label => Plain(label.Text).Split('\n')[0].EndsWith("(Opens at Rare)")));
    }

    [Fact]
    public void The_panel_offers_only_what_the_pet_allows_and_marks_an_affordable_step()
    {
        var worn = AddPet(level: 2);
        Send<EquipPetSignal>(worn);
        // Hero level 2 lets a pet go from 1 to 2 but holds the worn one at 2, so only the first
        // case gets a mark despite ample nectar.
        Fund(heroLevel: 2, nectar: 1000, oculus: 1);
        (PetCollectData Pet, string Buttons, bool HasDot)[] cases =
        [
            (AddPet(), "btn_upgrade btn_equip", true),
            (worn, "btn_upgrade btn_unequip", false),
            (AddPet(level: 10), "btn_evolve btn_equip", false),
            (AddPet(level: Table.FindLimitLevel()), "btn_maxLevel btn_equip", false),
        ];

        foreach (var (pet, buttons, hasDot) in cases)
        {
            Send<ShowPetInfoPopupSignal>(pet);
            Assert.Equal((buttons, hasDot), (Buttons, Scenes.Find(buttons.Split(' ')[0])!.FindDeepChild("icon_notify")!.Active));
        }
    }

    [Fact]
    public void A_burst_of_presses_on_train_does_not_pay_for_an_evolution()
    {
        var pet = AddPet(level: 9);
        Fund(heroLevel: 60, nectar: 100_000, oculus: 10);
        Send<ShowPetInfoPopupSignal>(pet);
        Step(0.2);
        for (var press = 0; press < 6; press++)
        {
            // The first press brings the pet to 10, and from then on the leading button is evolve.
            // The other presses of the burst land on it and must not spend any oculus.
            Click(Buttons.Split(' ')[0]);
            Step(0.2);
        }
        Assert.Equal(("btn_evolve btn_equip", 10), (Buttons, Hero.GetOculus()));

        // Together with the last pause this makes half a second of quiet, after which a press
        // counts again.
        Step(0.3);
        Click("btn_evolve");
        Assert.True(Hero.GetOculus() < 10);

        static void Click(string button) => Scenes.Find(button)!.Get<PressArea>()!.Click();
    }

    [Fact]
    public void The_screen_lists_a_family_with_the_equipped_pet_first()
    {
        // Removes pets the hero already has, so that the lists below hold just these three.
        Inventory.petCollectDatas.Clear();
        var (warrior, mage, otherMage) = (AddPet(), AddPet(group: 203), AddPet(group: 203));
        Binder.GetInstance<ShowPetPopupSignal>().Dispatch();
        Assert.Equal([warrior, mage, otherMage], Listed());

        Send<EquipPetSignal>(otherMage);
        // The equipped pet jumps ahead of the others, while the rest keep their order.
        Assert.Equal([otherMage, warrior, mage], Listed());
        Assert.Equal([otherMage, mage], Listed(PetCategory.Mage));
        Assert.Empty(Listed(PetCategory.Beast));
        // With no pet in the chosen family there is nothing to describe, so the info view is not
        // active.
        Assert.Null(Scenes.FindFirst<PetBarInfoView>());
        Assert.NotEqual(0, Inventory.lastTimeOpenAeonPopup);
    }

    [Fact]
    public void The_screen_and_the_panel_agree_on_the_attack()
    {
        Binder.GetInstance<ShowPetPopupSignal>().Dispatch();
        // The view may still be hidden at this point, so inactive ones are searched too.
        var screen = Scenes.FindFirst<PetBarInfoView>(includeInactive: true)!;
        foreach (var pet in Enumerable.Range(1, Table.FindLimitLevel()).Select(level => AddPet(level)))
        {
            screen.Show(pet);
            Send<ShowPetInfoPopupSignal>(pet);
            Assert.Equal(Text(Scenes.FindFirst<PetInfoPopup>()!.Owner, "lbStatValue"), Text(screen.Owner, "lbAttack"));
        }

        static string Text(SceneObject screen, string label) => screen.FindDeepChild(label)!.Get<Label>()!.Text;
    }

    [Fact]
    public void The_table_check_names_a_skill_without_stats()
    {
        // The untouched tables must pass first, which ties the later error to the changed field
        // alone.
        ValidatePetConfigLogic.Validate(Tables);
        // The field is private, so reflection is needed to point it at a skill level that has no
        // stats.
        var skill = typeof(PetStatInfo).GetField("traitSkillId", BindingFlags.Instance | BindingFlags.NonPublic)!;
        skill.SetValue(Table.GetPetStatInfo(203, 1), 9);

        var error = Assert.Throws<InvalidDataException>(() => ValidatePetConfigLogic.Validate(Tables));

        Assert.Equal("Not found pet skill 203_Passive1_9", error.Message);
    }

    /// <summary>
    /// Removes markup in square brackets, so that only the words are compared.
    /// </summary>
    private static string Plain(string text) => Regex.Replace(text, @"\[[^\]]*\]", "");

    private List<ICollectData?> Listed(PetCategory? family = null)
    {
        // Without a family the current tab stays as it is. Otherwise its tab is switched, and the
        // step below lets the list follow.
        if (family != null)
            Scenes.FindAll<PetPopupTabView>().First(tab => tab.tabType == family).OnChangeTab(family.Value);
        Run.Step();
        return [.. Scenes.FindAll<PetInventoryItemView>().Where(cell => cell.Owner.ActiveInScene).Select(cell => cell.collectData)];
    }

    private PetCollectData AddPet(int level = 1, Rarity rarity = Rarity.Common, int group = 201)
    {
        var pet = Inventory.AddPet(new(group, rarity, 1));
        pet.ForceSetLevel(level);
        return pet;
    }

    private void Fund(int heroLevel, int nectar, int oculus)
    {
        // The level is set outright, but nectar and oculus are added to what the hero already has.
        Hero.level = heroLevel;
        Hero.AddNectar(nectar, AddReason.Developer);
        Hero.AddOculus(oculus, AddReason.Developer);
    }

    private void Upgrade(PetCollectData pet) => Send<UpgradePetSignal>(pet);

    private void Evolve(PetCollectData pet) => Send<EvolvePetSignal>(pet);

    private void Send<TSignal>(PetCollectData pet)
        where TSignal : Signal<PetCollectData> => Binder.GetInstance<TSignal>().Dispatch(pet);
}

using EquipmentConfig = Vitrail.Modes.StartArenaDuelCmd.EquipmentConfig;

namespace Vitrail.Backend;

/// <summary>Makes opponents to measure for the player's power.</summary>
public static class ArenaBots
{
    /// <summary>Opponents are of level 1 and their pieces are not evolved, so the strongest need a wing to keep up with late players.</summary>
    private const Rarity FirstRarityWithWing = Rarity.Legendary;

    private static ConfigManager Tables => BackendContent.Tables;

    internal static List<ArenaBot> Draw(ArenaRecord player, string userId)
    {
        var draw = ++player.OpponentDraws;
        var random = new RandomSource(userId.Aggregate(draw, (seed, letter) => unchecked(seed * 31 + letter)));
        var offers = ArenaRules.Current.Opponents;
        var names = Rivals.Names(random, offers.Length);
        return [.. offers.Select((offer, i) => Make(player, offer, $"bot-{draw}-{i}", names[i], random))];
    }

    /// <summary>A hero as the arena would send against a player.</summary>
    public static MainCharacterData Create(int groupId, float power, int seed) =>
        ArenaHeroes.FromBot(groupId, Equip(groupId, power, new(seed)).Equipment, Tables);

    /// <summary>The level that a list shows; it has no effect on a duel.</summary>
    public static int LevelOf(int groupId, float level) =>
        Math.Clamp(Numbers.Round(level), 1, UserDataUtils.GetMaxLevel(new(groupId, 1), Tables));

    private static ArenaBot Make(ArenaRecord player, ArenaRules.Offer offer, string id, string name, RandomSource random)
    {
        var target = player.Profile.characterPower * offer.Power;
        var groupId = DrawHero(target, random);
        var (equipment, power) = Equip(groupId, target, random);
        var points = (int)(player.Season.Points * offer.Power) + random.Range(0, 2 * offer.Points);
        var profile = new ShowArenaPopupCmd.CharacterOpponentData
        {
            userId = id,
            displayName = name,
            isBot = true,
            characterGroupId = groupId,
            characterLevel = LevelOf(groupId, player.Profile.characterLevel * offer.Power),
            characterPower = power,
            point = points,
            bonusPoint = offer.Points,
            resultCode = (int)ArenaResultBattle.Pending,
        };
        return new(profile.AtStep(ArenaLadder.StepOf(points)), equipment);
    }

    /// <summary>One who isn't stronger already when he starts. For the newest players, one of the weakest.</summary>
    private static int DrawHero(float target, RandomSource random)
    {
        const float tolerance = 1.03f;
        var starts = Enum.GetValues<Character>()
            .Select(hero => hero.ToInt())
            .ToDictionary(group => group, group => StatUtils.GetPower(UserDataUtils.CreateCharacter(group, 1, Tables), Tables));
        var limit = tolerance * Math.Max(target, starts.Values.Min());
        var fitting = starts.Where(start => start.Value <= limit).Select(start => start.Key).Order().ToList();
        return fitting[random.Range(0, fitting.Count)];
    }

    /// <summary>The one rarity and enhance level that come nearest to a power.</summary>
    private static (EquipmentConfig Equipment, int Power) Equip(int groupId, float target, RandomSource random) =>
        Tables
            .GetConfig<RewardConfig>()
            .GetAllEquipmentRewardInfos()
            .Where(piece => piece.VisualId > 0)
            .GroupBy(piece => piece.Rarity)
            .SelectMany(pieces => Outfits(pieces, groupId, random).SelectMany(outfit => LevelsAround(target, groupId, outfit, pieces.Key)))
            .MinBy(candidate => Math.Abs(candidate.Power - target));

    /// <summary>Every level that a binary search for the target tries.</summary>
    private static IEnumerable<(EquipmentConfig Equipment, int Power)> LevelsAround(
        float target,
        int groupId,
        EquipmentConfig equipment,
        Rarity rarity
    )
    {
        for (var (low, high) = (0, EquipmentUtils.GetMaxEnhanceLevel(rarity, Tables)); low <= high; )
        {
            var level = (low + high) / 2;
            var candidate = equipment with { level = level };
            var power = StatUtils.GetPower(ArenaHeroes.FromBot(groupId, candidate, Tables), Tables);
            yield return (candidate, power);
            (low, high) = power < target ? (level + 1, high) : (low, level - 1);
        }
    }

    /// <summary>The weakest wear no amulet yet, or keep the starting pieces in all slots but one.</summary>
    private static EquipmentConfig[] Outfits(IGrouping<Rarity, EquipmentRewardInfo> pieces, int groupId, RandomSource random)
    {
        var full = Pick(pieces, groupId, random);
        return pieces.Key > Rarity.Common ? [full] : [full, full with { amulet = EquipmentConfig.None }, new() { pants = full.pants }];
    }

    private static EquipmentConfig Pick(IGrouping<Rarity, EquipmentRewardInfo> pieces, int groupId, RandomSource random)
    {
        var looks = EquipmentUtils.GetEquipmentGenerationConfig(new(groupId, 1), Tables);
        return new()
        {
            weapon = Any(EquipmentType.Weapon),
            helmet = Any(EquipmentType.Helmet),
            chest = Any(EquipmentType.ChestArmor),
            pants = Any(EquipmentType.Pant),
            ring = Any(EquipmentType.Ring),
            amulet = Any(EquipmentType.Amulet),
            wing = pieces.Key >= FirstRarityWithWing ? Any(EquipmentType.Wing) : EquipmentConfig.None,
        };

        int Any(EquipmentType slot)
        {
            var fitting = pieces.Where(piece => piece.RewardType == slot.ToEquipmentRewardType()).ToList();
            // Their skill gets a thrown opponent back on his feet. Without it, one combo after the other would hold him.
            if (slot == EquipmentType.Pant && fitting.FindAll(HasSkill) is { Count: > 0 } skilled)
                fitting = skilled;
            return fitting.Count > 0 ? fitting[random.Range(0, fitting.Count)].Id.ToInt() : EquipmentConfig.None;
        }

        bool HasSkill(EquipmentRewardInfo piece) =>
            piece.Piece is { } id && looks.GetEquipmentStatInfo(id.equipmentType, id.visualId).SlotInfos.Count > 0;
    }
}

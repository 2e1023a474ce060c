/*
 * Shows the same few buffs twice, as cards in one row and as icons in another. The page builds two
 * empty rows, and GalleryBuffs fills them once it starts, using a new hero and the configuration
 * of the first active game context.
 */
namespace Vitrail.Showroom;

/// <summary>Buffs of several levels as cards and as icons. It needs the game's context: come here from the title.</summary>
internal sealed class BuffsPage : IGalleryPage
{
    public string Name => "Buffs";

    public SceneObject Build() =>
        Kit.Column("buffs", Kit.Backdrop(), Kit.Row("cards"), Kit.Row("icons")).Gap(Look.Margin).Fill().With(new GalleryBuffs());
}

internal sealed class GalleryBuffs : Component
{
    private const int Count = 4;

    [Child]
    private readonly SceneObject cards;

    [Child]
    private readonly SceneObject icons;

    protected override void OnStarted()
    {
        // Without an active context there is no configuration to read, so both rows stay empty.
        if (GameContext.Active is not [var root, ..])
            return;
        var (hero, configManager) = (BattleLauncher.CreateHero(), root.InjectionBinder.GetInstance<ConfigManager>());
        var levelsByBuff = BuffUtils.DetailsOf(hero, configManager).Select(detail => detail.SkillId).GroupBy(id => id.MinorId);
        foreach (var (index, levels) in levelsByBuff.Take(Count).Index())
        {
            // Picks a later level for each buff: the first shows its first level, the second its
            // second, and so on. If the fourth buff has only two levels, Take stops there and Last
            // gives the second. A group has at least one member, so Last finds something.
            var buff = levels.Take(index + 1).Last();
            TemplateUtils
                .InstantiateTemplate(cards, AssetPaths.SKILL_BUFF_VIEW)!
                .Get<SkillBuffView>()!
                .UpdateData(buff, configManager, hero);
            TemplateUtils
                .InstantiateTemplate(icons, AssetPaths.SKILL_BUFF_MINI_VIEW)!
                .Get<SkillBuffMiniView>()!
                .UpdateData(buff, configManager, hero);
        }
    }
}

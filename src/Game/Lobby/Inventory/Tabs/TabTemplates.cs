/*
 * Builds the tab for each asset path named in the attributes. Build looks the path up in Kinds for
 * a width and whether there is an icon, then adds a hidden lock and a red dot.
 */
namespace Vitrail.Lobby;

/// <summary>The tabs of all screens: a tongue with a text, in some of them with an icon, and a lock for later.</summary>
[Template(AssetPaths.BASE_TAB_VIEW)]
[Template(AssetPaths.SHOP_TAB_VIEW)]
[Template(AssetPaths.EQM_SUB_TAB_VIEW)]
[Template(AssetPaths.SETTING_TAB_VIEW)]
[Template(AssetPaths.LEADERBOARD_TAB_VIEW)]
[Template(AssetPaths.SEASONPROMO_TAB_VIEW)]
[Template(AssetPaths.STYLE_WEAPON_TAB_VIEW)]
[Template(AssetPaths.NEWS_TAB_VIEW)]
[Template(AssetPaths.ARCANA_TAB_VIEW)]
internal sealed class TabTemplates : ITemplate
{
    private static readonly Dictionary<string, (int Width, bool HasIcon)> Kinds = new(StringComparer.OrdinalIgnoreCase)
    {
        [AssetPaths.SHOP_TAB_VIEW] = (240, true),
        [AssetPaths.SETTING_TAB_VIEW] = (150, false),
        [AssetPaths.LEADERBOARD_TAB_VIEW] = (150, false),
        [AssetPaths.SEASONPROMO_TAB_VIEW] = (170, false),
        [AssetPaths.STYLE_WEAPON_TAB_VIEW] = (140, true),
        [AssetPaths.NEWS_TAB_VIEW] = (210, false),
        [AssetPaths.ARCANA_TAB_VIEW] = (160, true),
    };

    public SceneObject Build(string path)
    {
        // Paths without an entry, here BASE_TAB_VIEW and EQM_SUB_TAB_VIEW, get a width of 114 and
        // no icon.
        var (width, hasIcon) = Kinds.GetValueOrDefault(path, (114, false));
        // The name is what follows the last slash; without a slash LastIndexOf gives -1, so the
        // slice starts at 0 and keeps the whole path.
        var (name, icon) = (path[(path.LastIndexOf('/') + 1)..], hasIcon ? "" : null);
        return (path == AssetPaths.SHOP_TAB_VIEW ? Kit.SideTab(name, "", icon) : Kit.Tab(name, "", icon))
            .Width(width)
            .With(Kit.Icon("wg_lock", "lock", 22).Hidden(), Kit.RedDot("wg_highlight").Dock(Pivot.TopRight, 4, -4));
    }
}

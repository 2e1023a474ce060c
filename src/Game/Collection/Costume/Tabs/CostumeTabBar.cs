namespace Vitrail.Collection;

/// <summary>The tab bar of the costume shop and of the costume inventory.</summary>
public sealed class CostumeTabBar(SceneObject container, IEnumerable<CostumeTabType> tabs, Action<CostumeTabType> onSelect)
    : AbsTabController<CostumeTabType, CostumeTabView>(
        container,
        [.. tabs.Select(tab => new TabInitInfo<CostumeTabType>(tab, onSelect))],
        new(TabType.Costume, CostumeTabTemplate.Width + 1)
    );

/*
 * Reports a loss while the environment has a hero and that hero is dead, judged afresh on each
 * read.
 */
namespace Vitrail.Battle.Dungeons;

public sealed class HeroDeadLosingCondition(Environment environment) : LosingCondition, CookieReader
{
    public bool IsMet => environment.Character is { IsDead: true };

    public void SetCookies(IReadOnlyList<string> cookies) { }

    public void Update(float dt) { }

    public override string ToString() => nameof(HeroDeadLosingCondition);
}

/*
 * Plays each tour once more for every replay language it lists, on a screen of 1024 by 768; an
 * unknown language code fails the case before a game starts.
 */
namespace Vitrail.Tests;

public sealed class ReplayTests : TourTest
{
    public static IEnumerable<object[]> Replays =>
        from tour in Tours
        from code in tour.ReplayLanguages
        select new object[] { tour.Name, code };

    [Theory]
    [MemberData(nameof(Replays))]
    public void Can_be_replayed_in_another_language_at_4_to_3(string name, string code) =>
        Play(name, LanguageCodeMethod.FromCode(code) ?? throw new ArgumentException($"There is no language {code}"), 1024, 768);
}

using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Zoriv's shipped skills against a Footman. Times are frames of 1/30 s.</summary>
public sealed class ZorivMovesTests : IDisposable
{
    private readonly Sparring sparring = new();

    public void Dispose() => sparring.Dispose();

    [Fact]
    public void Her_combos_connect_from_beyond_the_usual_reach()
    {
        (int Style, float Distance, string Script, int Hits)[] rows =
        [
            (1, 2.9f, "mash*38", 5),
            (2, 3.8f, "mash*42", 4),
            (3, 3.4f, "mash*46", 3),
            (1, 2.4f, "mash*36 wait*2 jump wait*7 mash*18 wait*12", 5 + 4),
            (3, 5.8f, "dash wait*4 attack wait*13 jump wait*6 mash*26 wait*12", 1 + 3),
            (3, 5.8f, "dash wait*4 attack wait*13 jump wait*6 mash*18 attack*32", 1 + 2 + 2),
        ];
        Assert.All(rows, row => Assert.Equal(row.Hits, CountHits(row.Style, row.Distance, row.Script)));
    }

    [Fact]
    public void Her_weapon_skills_deal_the_hits_that_share_their_power()
    {
        (string Skill, int Hits)[] rows =
        [
            ("3_Skill1_1", 1),
            ("3_Skill2_1", 3),
            ("3_Skill1_2", 1),
            ("3_Skill2_2", 4),
            ("3_Skill4_2", 6),
            ("3_Skill1_3", 2),
            ("3_Skill3_3", 1),
            ("3_Skill4_3", 4),
        ];
        Assert.All(rows, row => Assert.Equal(row.Hits, CountHits(new SkillId(row.Skill).Level, 3.5f, $"{row.Skill} wait*45", row.Skill)));
    }

    [Fact]
    public void The_second_press_of_the_mark_strikes_from_behind()
    {
        Assert.Equal(2, CountHits(1, 5, "3_Skill4_1 wait*16 3_Skill41_1 wait*14", "3_Skill4_1"));
        Assert.True(sparring.Caster.Position.X > sparring.Victim.Position.X);
    }

    [Fact]
    public void The_bolts_of_the_spheres_hurt_where_they_land()
    {
        Assert.NotEqual(0, CountHits(3, 3.5f, "3_Skill2_3 wait*40", "3_Skill2_3"));
        Assert.Equal(0, CountHits(3, 9, "3_Skill2_3 wait*40", "3_Skill2_3"));
    }

    private int CountHits(int style, float distance, string script, string? granted = null)
    {
        sparring.SetUp(
            new(new("3_1"), new("1100_1"))
            {
                Distance = distance,
                Style = style,
                Granted = granted == null ? null : new SkillId(granted),
            }
        );
        sparring.Play(script);
        Assert.Empty(sparring.Errors);
        return sparring.Hits.Count;
    }
}

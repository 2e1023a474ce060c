/*
 * Checks typed preferences: defaults, stored text, round trips and the messages for bad data. The
 * cases of a test share one key, so each write replaces the value before it and a read sees only
 * the last. Failures do not throw; setters return false, array getters return an empty array, and
 * the cause goes to Problems.
 */
namespace Vitrail.Game.Tests;

public sealed class PreferenceTests : ContentRun
{
    private const string Key = "key";

    public PreferenceTests()
    {
        _ = Run;
        // Emptied after the run is up, so that later checks see only messages from the test
        // itself.
        Problems.Clear();
    }

    [Fact]
    public void Missing_values_give_the_callers_default()
    {
        Assert.Equal(
            (true, 7, 0.5f, "none"),
            (
                PlayerPrefsX.GetBool(Key, true),
                PlayerPrefsX.GetInt(Key, 7),
                PlayerPrefsX.GetFloat(Key, 0.5f),
                PlayerPrefsX.GetString(Key, "none")
            )
        );
        // The arguments after the key are the default value and the length: two entries of 3.
        Assert.Equal([3, 3], PlayerPrefsX.GetIntArray(Key, 3, 2));
        Assert.Equal(Vector3.Up, PlayerPrefsX.GetVector3(Key, Vector3.Up));
        PlayerPrefsX.SetInt(Key, 2);
        // A stored 2 is not true, though it is not zero, and the default no longer counts since
        // the key exists.
        Assert.False(PlayerPrefsX.GetBool(Key, true));
        // NaN is refused, and the 2 stored before stays.
        Assert.False(PlayerPrefsX.SetFloat(Key, float.NaN));
        Assert.Equal(2, PlayerPrefsX.GetInt(Key));
    }

    [Fact]
    public void Arrays_are_kept_as_texts_that_stay_readable()
    {
        // Each expected text is paired with the setter that must produce it. These texts are the
        // storage format: changing it would make preferences already saved unreadable.
        var stored = new Dictionary<string, Func<bool>>
        {
            ["AQEAAAACAAAA"] = () => PlayerPrefsX.SetIntArray(Key, [1, 2]),
            ["AgMAAAAF"] = () => PlayerPrefsX.SetBoolArray(Key, [true, false, true]),
            ["AwID|abxyz"] = () => PlayerPrefsX.SetStringArray(Key, ["ab", "xyz"]),
            ["AAAAgD8AAABA"] = () => PlayerPrefsX.SetVector2(Key, new(1, 2)),
        };
        foreach (var (text, set) in stored)
        {
            Assert.True(set());
            Assert.Equal(text, PlayerPrefsX.GetString(Key));
        }
        // Relies on the Vector2 being stored last; read as a Vector3, its text does not fit and
        // gives zero.
        Assert.Equal((new Vector2(1, 2), Vector3.Zero), (PlayerPrefsX.GetVector2(Key), PlayerPrefsX.GetVector3(Key)));
    }

    [Fact]
    public void Arrays_round_trip()
    {
        // Nineteen flags do not fill whole bytes, so the exact count has to survive as well.
        PlayerPrefsX.SetBoolArray(Key, [.. Enumerable.Range(0, 19).Select(i => i % 3 == 0)]);
        Assert.Equal(Enumerable.Range(0, 19).Select(i => i % 3 == 0), PlayerPrefsX.GetBoolArray(Key));
        // The texts contain the separator itself and one is empty, so they can be told apart only
        // by their lengths.
        PlayerPrefsX.SetStringArray(Key, ["a|b", "", "|"]);
        Assert.Equal(["a|b", "", "|"], PlayerPrefsX.GetStringArray(Key));
        PlayerPrefsX.SetColorArray(Key, [Color.White, new(0.1f, 0.2f, 0.3f, 0.4f)]);
        Assert.Equal([Color.White, new(0.1f, 0.2f, 0.3f, 0.4f)], PlayerPrefsX.GetColorArray(Key));
        // Not of unit length; the parts come back as given, without being normalised.
        PlayerPrefsX.SetQuaternion(Key, new(1, 2, 3, 4));
        Assert.Equal(new(1, 2, 3, 4), PlayerPrefsX.GetQuaternion(Key));
        Assert.Empty(Problems);
    }

    [Fact]
    public void Damaged_and_impossible_arrays_are_named_in_the_log()
    {
        Assert.False(PlayerPrefsX.SetFloatArray(Key, []));
        // 255 characters is the longest text allowed, so 256 is the first to be refused.
        Assert.False(PlayerPrefsX.SetStringArray(Key, [new('x', 256)]));
        PlayerPrefsX.SetIntArray(Key, [1]);
        Assert.Empty(PlayerPrefsX.GetFloatArray(Key));
        Assert.Empty(PlayerPrefsX.GetVector2Array(Key));
        PlayerPrefsX.SetString(Key, "Av///38F");
        Assert.Empty(PlayerPrefsX.GetBoolArray(Key));
        // One character shorter than the stored form of "ab" and "xyz", so the lengths no longer
        // add up.
        PlayerPrefsX.SetString(Key, "AwID|abxy");
        Assert.Empty(PlayerPrefsX.GetStringArray(Key));
        // One message per failed call above, in the same order.
        Assert.Equal(
            [
                "The Float array cannot have 0 entries when setting key",
                "Strings cannot be longer than 255 characters when setting key",
                "key is not a Float array",
                "Corrupt preference file for key",
                "Corrupt preference file for key",
                "Corrupt preference file for key",
            ],
            Problems
        );
    }
}

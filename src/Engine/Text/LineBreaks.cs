namespace Vitrail.Engine;

/// <summary>Where a line may end, for every script of the game.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        "!%),.:;?]}°’”…、。〃々〉》」』】〕〗〞ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶーゝゞヽヾ！％），．：；？］｝～‐–";
    private const string NeverLast = "([{‘“〈《「『【〔〖（［｛＄￥";

    /// <summary>Spaces end a word and vanish at the end of a line. Thai texts carry spaces without width.</summary>
    public static bool IsSpace(char letter) => letter is ' ' or '\t' or '\u200b' or '\u3000';

    /// <summary>Whether a new line may begin at a character without a space before it.</summary>
    public static bool IsAllowed(ReadOnlySpan<char> text, int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (before == '-' && char.IsLetter(after) && at > 1 && char.IsLetter(text[at - 2]))
            return true;
        if (!IsIdeograph(before) && !IsIdeograph(after))
            return false;
        return !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>Chinese and Japanese are written without spaces; Korean words hold together.</summary>
    private static bool IsIdeograph(char letter) =>
        letter is >= '\u2e80' and <= '\u312f' or >= '\u31a0' and <= '\u9fff' or >= '\uf900' and <= '\ufaff' or >= '\uff00' and <= '\uffef';
}

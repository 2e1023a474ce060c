namespace Vitrail.Audio;

/// <summary>A text file of lines; what follows a # at the start of a word is a remark.</summary>
public static class Description
{
    /// <summary>Passes on each non-empty line; errors name the file and the line.</summary>
    public static void Read(string file, Action<string> readLine)
    {
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            var text = WithoutRemark(line).Trim();
            if (text.Length == 0)
                continue;
            try
            {
                readLine(text);
            }
            catch (DescriptionException error)
            {
                throw new DescriptionException($"{Path.GetFileName(file)}, line {number}: {error.Message}");
            }
        }
    }

    public static string[] Words(string line) => line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    /// <summary>The first word and the rest of a line.</summary>
    public static (string Name, string Text) Split(string line)
    {
        var end = line.IndexOf(' ');
        return end < 0 ? (line, "") : (line[..end], line[end..].Trim());
    }

    /// <summary>A # that touches what follows is a sharp.</summary>
    private static string WithoutRemark(string line)
    {
        if (line.StartsWith('#'))
            return "";
        var remark = line.IndexOf(" # ", StringComparison.Ordinal);
        return remark < 0 ? line : line[..remark];
    }
}

namespace Vitrail.Player;

/// <summary>Reads the save of the first versions: one text in the binary form of serialised .NET objects.</summary>
public sealed class OldSaveAndLoad
{
    internal const string FOLDER = "dataProduction2";

    private const byte Header = 0,
        Text = 6,
        End = 11;

    public string FilePath { get; } = Path.Combine(Application.DataFolder, FOLDER, "playerInfo.data");

    public bool HasUserData() => File.Exists(FilePath);

    public static bool IsOld(byte[] content) => content is [Header, ..];

    /// <summary>Fails with an <see cref="InvalidDataException"/> when something else follows the header.</summary>
    public static string ReadText(byte[] content)
    {
        using var reader = new BinaryReader(new MemoryStream(content));
        try
        {
            reader.ReadByte();
            reader.ReadBytes(4 * sizeof(int)); // the ids of the root and of the header, and the version
            Expect(reader.ReadByte() == Text);
            reader.ReadInt32(); // the id of the text
            var text = reader.ReadString();
            Expect(reader.ReadByte() == End);
            return text;
        }
        catch (Exception error) when (error is EndOfStreamException or FormatException)
        {
            throw new InvalidDataException("The old save is cut off", error);
        }
    }

    /// <summary>Renames the file to the current save. No data is written, so it cannot be left half done.</summary>
    public void MoveTo(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Move(FilePath, path, overwrite: true);
    }

    private static void Expect(bool isAsWritten)
    {
        if (!isAsWritten)
            throw new InvalidDataException("This is no old save");
    }
}

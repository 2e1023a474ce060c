namespace Vitrail.Game.Tests;

public sealed class ZipTests
{
    [Theory]
    [InlineData("")]
    [InlineData("Glas fällt, 光 bleibt")]
    public void Texts_round_trip(string text)
    {
        text = string.Concat(Enumerable.Repeat(text, 500));
        foreach (var zip in new IZip[] { new DefaultZip(), new SevenZipAdapter() })
            Assert.Equal(text, zip.Decompress(zip.Compress(text)));
        Assert.Equal(text, Zip.Decompress(Zip.CompressToString(text)));
    }

    [Fact]
    public void The_header_is_that_of_lzma_files()
    {
        Assert.Equal("5D00002000" + "0300000000000000", Convert.ToHexString(Zip.Compress("光")[..13]));

        // "Vitrail, Vitrail, Vitrail" as another packer writes it.
        var foreign = Convert.FromBase64String("XQAAIAAZAAAAAAAAAAArGkqHRjh0Yk2SU5s2gZ///2/kAAA=");
        Assert.Equal("Vitrail, Vitrail, Vitrail", Zip.Decompress(foreign));
    }

    [Theory]
    [InlineData(4, "input .lzma is too short")]
    [InlineData(8, "Can't Read 1")]
    public void Truncated_data_is_refused(int length, string reason) =>
        Assert.Equal(reason, Assert.Throws<InvalidDataException>(() => Zip.Decompress(Zip.Compress("text")[..length])).Message);

    [Fact]
    public void A_text_cut_short_is_refused() =>
        Assert.ThrowsAny<Exception>(() => Zip.Decompress(Zip.Compress(string.Concat(Enumerable.Range(0, 99)))[..40]));
}

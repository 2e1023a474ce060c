using System.Globalization;
using Vitrail.Tables;

namespace Vitrail.Pictures;

/// <summary>The places of all nodes of some maps side by side, in their order, so that one sees whether neighbours differ.</summary>
internal static class NodesPicture
{
    /// <summary>From where the hero starts to the middle of the first stage.</summary>
    private const float Ahead = 8;

    private const int Frames = 60;

    public static int Paint(string maps, string picture, Options options)
    {
        var (width, height) = (options.Whole("width", 384), options.Whole("height", 216));
        var sheet = new CellSheet(width, height);
        foreach (var node in maps.Split(',').SelectMany(map => SpawnerTables.NodesOf(int.Parse(map, CultureInfo.InvariantCulture))))
        {
            using var run = Studio.Open(width, height);
            PlacePicture.Show($"Maps/Map{node.Map}/Terrain/{node.Place}", (float)node.HeroX + Ahead);
            for (var frame = 0; frame < Frames; frame++)
                run.Step();
            sheet.Capture();
        }
        sheet.Save(picture, options.Whole("columns", 5));
        Console.WriteLine($"{picture}: {sheet.Count} nodes");
        return 0;
    }
}

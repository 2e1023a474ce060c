/*
 * Ties each name that a place's file can use to the method that draws that piece. Define hands the
 * drawing methods over as delegates, one Register call for each name, so nothing is drawn here; a
 * method runs only when a piece of its name is built later. The methods get a brush, the settings
 * of the piece, a width and a height, and put their shapes on that brush. The names have to be
 * registered before a place that uses them is built.
 */
namespace Vitrail.Foundation;

/// <summary>What the places of this game are furnished with, by the names that their files use.</summary>
public static class PlaceShapes
{
    /// <summary>
    /// The names are plain strings, apart from the methods they point to. Renaming a method
    /// therefore leaves the files alone, while changing a string cuts off the files that use the
    /// old name. Each name occurs once, so no line here competes with another.
    /// </summary>
    public static void Define()
    {
        // A method can be passed by its bare name as long as its parameters are those of the
        // delegate: brush, piece, width and height, in this order. One more parameter, even an
        // optional one, stops this from compiling.
        PlacePieces.Register("Tower", BuildingShapes.Tower);
        PlacePieces.Register("House", BuildingShapes.House);
        PlacePieces.Register("Kiln", BuildingShapes.Kiln);
        PlacePieces.Register("Arcade", BuildingShapes.Arcade);
        PlacePieces.Register("Wall", BuildingShapes.Wall);
        // Chimney takes two more numbers between the piece and the width, so its bare name doesn't
        // fit the delegate. The lambda sets both to 0 and passes the width and height on; being
        // static, it can't capture anything by accident.
        PlacePieces.Register("Chimney", static (brush, piece, width, height) => BuildingShapes.Chimney(brush, piece, 0, 0, width, height));
        PlacePieces.Register("Pillar", BuildingShapes.Pillar);
        PlacePieces.Register("Dome", BuildingShapes.Dome);
        PlacePieces.Register("Lancet", GlassShapes.Lancet);
        PlacePieces.Register("Rose", GlassShapes.Rose);
        PlacePieces.Register("FloatingPane", GlassShapes.FloatingPane);
        PlacePieces.Register("Dune", PlantShapes.Dune);
        PlacePieces.Register("Tree", PlantShapes.Tree);
        PlacePieces.Register("Bramble", PlantShapes.Bramble);
        PlacePieces.Register("Reeds", PlantShapes.Reeds);
        PlacePieces.Register("Trunk", WoodShapes.Trunk);
        PlacePieces.Register("Mushroom", WoodShapes.Mushroom);
        PlacePieces.Register("Web", WoodShapes.Web);
        PlacePieces.Register("EmptyWindow", WoodShapes.EmptyWindow);
        PlacePieces.Register("Wheel", MachineShapes.Wheel);
        PlacePieces.Register("Sails", MachineShapes.Sails);
        PlacePieces.Register("Crane", MachineShapes.Crane);
        PlacePieces.Register("CableCar", MachineShapes.CableCar);
        PlacePieces.Register("Pylon", MachineShapes.Pylon);
        PlacePieces.Register("Pipes", MachineShapes.Pipes);
        PlacePieces.Register("Plume", MachineShapes.Plume);
        PlacePieces.Register("Cloud", MachineShapes.Cloud);
        PlacePieces.Register("Bird", MachineShapes.Bird);
        PlacePieces.Register("Boat", SeaShapes.Boat);
        PlacePieces.Register("FallenBell", SeaShapes.FallenBell);
        PlacePieces.Register("Kelp", SeaShapes.Kelp);
        PlacePieces.Register("Shoal", SeaShapes.Shoal);
        PlacePieces.Register("Whale", SeaShapes.Whale);
        PlacePieces.Register("Jelly", SeaShapes.Jelly);
        PlacePieces.Register("Wave", SeaShapes.Wave);
        PlacePieces.Register("Lighthouse", SeaShapes.Lighthouse);
        PlacePieces.Register("LightBeam", SeaShapes.LightBeam);
        PlacePieces.Register("Waterfall", SeaShapes.Waterfall);
        PlacePieces.Register("Organ", SeaShapes.Organ);
        PlacePieces.Register("Aurora", SeaShapes.Aurora);
        PlacePieces.Register("Lantern", SeaShapes.Lantern);
        PlacePieces.Register("Rainbow", SkyShapes.Rainbow);
        PlacePieces.Register("Prism", SkyShapes.Prism);
        PlacePieces.Register("GiantRose", RoseShapes.GiantRose);
        PlacePieces.Register("Shelves", RoseShapes.Shelves);
        PlacePieces.Register("Book", RoseShapes.Book);
        PlacePieces.Register("Island", SkyShapes.Island);
        PlacePieces.Register("Orbit", SkyShapes.Orbit);
        PlacePieces.Register("Mask", RoseShapes.Mask);
        PlacePieces.Register("Curtain", RoseShapes.Curtain);
        PlacePieces.Register("Mandala", SkyShapes.Mandala);
        PlacePieces.Register("Fracture", SkyShapes.Fracture);
        PlacePieces.Register("Lamp", PropShapes.Lamp);
        PlacePieces.Register("Stall", PropShapes.Stall);
        PlacePieces.Register("Vessel", PropShapes.Vessel);
        PlacePieces.Register("Candles", PropShapes.Candles);
        PlacePieces.Register("Bell", PropShapes.Bell);
        PlacePieces.Register("Banner", PropShapes.Banner);
        PlacePieces.Register("Rubble", PropShapes.Rubble);
        PlacePieces.Register("Chain", PropShapes.Chain);
        PlacePieces.Register("Crate", PropShapes.Crate);
        PlacePieces.Register("Statue", PropShapes.Statue);
    }
}

namespace Tessary.World.Features;

/// <summary>
/// Something that a player has done. Every feature hears of it after a call such as <c>city.Did(new Traded("marble", 20))</c>.
/// </summary>
/// <param name="Subject">What the action was about, such as a resource or a technology.</param>
internal abstract record Deed(string Subject, int Amount = 1);

/// <summary>A building, or a new level of one, is finished. The subject is the design's key.</summary>
internal sealed record Built(Building Building) : Deed(Building.Blueprint.Design.Key);

/// <summary>A building's yield went into the stores.</summary>
internal sealed record Collected(Building Building, string Resource, int Amount) : Deed(Resource, Amount);

/// <summary>
/// A building was given an order. <paramref name="Product"/> is the asset name of the product, such as "supplies_0". If the
/// amount is negative, an order was called off.
/// </summary>
internal sealed record Ordered(Building Building, string Product, int Amount) : Deed(Product, Amount);

internal sealed record Spent(string Resource, int Amount) : Deed(Resource, Amount);

internal sealed record Researched(string Technology) : Deed(Technology);

/// <summary>New land was unlocked. The kind tells how the player got it, such as by research.</summary>
internal sealed record Expanded(string Kind) : Deed(Kind);

/// <summary>A province was scouted. The subject is "column,row".</summary>
internal sealed record Scouted(int Column, int Row) : Deed($"{Column},{Row}");

/// <summary>An encounter was won. The subject tells where: in a province of the map, in a tournament or in the spire.</summary>
internal sealed record Solved(string Where) : Deed(Where);

/// <summary>The player has finished crafting something, and has taken it from the workbench.</summary>
internal sealed record Crafted(int Recipe) : Deed($"{Recipe}");

/// <summary>Goods were given away in a trade, or bought for coins or supplies.</summary>
internal sealed record Traded(string Resource, int Amount) : Deed(Resource, Amount);

/// <summary>Another player was helped. The subject is the kind of help.</summary>
internal sealed record Helped(string Kind) : Deed(Kind);

/// <summary>The player has looked at something new, to which a badge on a button had pointed.</summary>
internal sealed record Looked(string Badge) : Deed(Badge);

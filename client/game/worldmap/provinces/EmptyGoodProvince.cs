namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A placeholder for a province that the player has not scouted, or whose area has not been loaded yet.</summary>
public sealed class EmptyGoodProvince(int columnIndex, int rowIndex) : WorldMapProvince(columnIndex, rowIndex), IGoodProvince
{
    public override ProvinceGroup Group => ProvinceGroup.GOODS;

    public string GoodId => Type;

    public int Distance => 0;

    /// <summary>Always 0, whatever is set.</summary>
    public int NumberOfCompletedEncounters { get => 0; set { } }

    /// <inheritdoc cref="NumberOfCompletedEncounters"/>
    public int NumberOfTotalEncounters { get => 0; set { } }

    public bool IsCompleted => true;
}

/*
 * Holds a goods province built from a server record, whose encounter counts can be updated later.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A scouted province with its encounters.</summary>
public class GoodProvince(GoodProvinceVO vo) : WorldMapProvince(vo.r, vo.q), IGoodProvince
{
    public override ProvinceGroup Group => ProvinceGroup.GOODS;

    public override bool IsScouted => true;

    public string GoodId { get; } = vo.good_id ?? "";

    public int Distance { get; } = vo.distance;

    /// <summary>The id of a <see cref="ProvinceDifficulty"/>.</summary>
    public int Difficulty { get; } = vo.difficulty;

    public int NumberOfCompletedEncounters { get; set; } = vo.player_encounters_amount;

    public int NumberOfTotalEncounters { get; set; } = vo.total_encounters_amount;

    /// <summary>
    /// Computed on each read, so it follows changes to either count. 3 of 8 is not completed, while
    /// 0 of 0 is.
    /// </summary>
    public bool IsCompleted => NumberOfCompletedEncounters == NumberOfTotalEncounters;
}

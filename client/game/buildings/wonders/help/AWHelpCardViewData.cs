using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

public enum AncientWonderStateEnum
{
    Rune = 0,
    Research = 1,
    ResearchCompleted = 2,
    Maxed = 3,
}

/// <summary>The state of a wonder in another player's city.</summary>
public enum MapEntityStateEnum
{
    NotPlaced = 0,
    Constructing = 1,
    Upgrading = 2,
    Ready = 3,
    Unconnected = 4,
}

/// <summary>A wonder of the player who is being helped.</summary>
public sealed class AWHelpCardViewData
{
    public AWHelpCardViewData(
        ICityEntityConfig config, IPhase? phase, AbstractStateVO? state, int cityMapEntityId,
        ICityEntityConfigsModelDataProvider configs)
    {
        AncientWonderConfig = config;
        Phase = phase;
        CityMapEntityId = cityMapEntityId;
        MapEntityState = state switch
        {
            null => MapEntityStateEnum.NotPlaced,
            ConstructionVO => MapEntityStateEnum.Constructing,
            UpgradingVO => MapEntityStateEnum.Upgrading,
            UnconnectedVO => MapEntityStateEnum.Unconnected,
            _ => MapEntityStateEnum.Ready,
        };
        AncientWonderState = configs.IsMaxLevel(config) ? AncientWonderStateEnum.Maxed
            : phase is not IResearchPhase research ? AncientWonderStateEnum.Rune
            : research.MissingKnowledgePoints != 0 ? AncientWonderStateEnum.Research
            : AncientWonderStateEnum.ResearchCompleted;
    }

    public ICityEntityConfig AncientWonderConfig { get; }

    public IPhase? Phase { get; set; }

    /// <summary>The id of the wonder's building in the owner's city.</summary>
    public int CityMapEntityId { get; }

    public MapEntityStateEnum MapEntityState { get; }

    public AncientWonderStateEnum AncientWonderState { get; }

    /// <summary>Whether other players can give knowledge points to the wonder now.</summary>
    public bool CanContribute =>
        MapEntityState == MapEntityStateEnum.Ready && AncientWonderState == AncientWonderStateEnum.Research;

    /// <summary>
    /// Whether the owner has marked the wonder as their favourite, and other players can give knowledge points to it now.
    /// </summary>
    public bool IsValidFavourite => CanContribute && Phase?.IsFavourite == true;
}

/*
 * Describes quests, their conditions and their milestones. A QuestVO holds its texts, its state,
 * the success conditions with their progress and the rewards, and names its giver by an id to be
 * looked up among QuestGiverVO records. Milestones are split: the component holds the fixed steps
 * and QuestMilestoneProgressVO the progress.
 */
#nullable disable

namespace Tessary.Api.Records;

public class AbstractQuestConditionVO : AbstractVO { public string condition; }

public sealed class BuyStrategyPointsVO : AbstractQuestConditionVO { public int amount; }

public sealed class EmptyConditionVO : AbstractQuestConditionVO;

public sealed class HaveTechnologyVO : AbstractQuestConditionVO { public string technologyId; }

public sealed class QuestGiverVO : AbstractVO { public string id, name; }

public sealed class QuestMilestoneComponentVO : AbstractStaticDataComponentVO
{
    public string id;
    public List<string> types;
    public List<QuestMilestoneVO> milestones;
}

public sealed class QuestMilestoneProgressVO : AbstractVO { public int progress; public List<string> states; }

public sealed class QuestMilestoneVO : AbstractVO { public int counter; public RewardVO reward; }

/// <summary>
/// Does not belong to the AbstractQuestConditionVO family, in spite of its name.
/// </summary>
public sealed class QuestSuccessConditionVO : AbstractVO
{
    public int id;
    public string iconType, description, hint;
    /// <summary>
    /// Progress reads as a share, such as 3 of 10. Check maxProgress before dividing, since an int
    /// field starts at 0 and integer division by 0 throws.
    /// </summary>
    public int currentProgress, maxProgress;
    public string type, typeData, relation;
}

public sealed class QuestVO : AbstractVO
{
    public int id;
    public string title, type, subType;
    public int slot;
    public string questGiverId;
    public int priority;
    public string state;
    public List<QuestSuccessConditionVO> successConditions;
    public int flags;
    public List<QuestRewardVO> rewards;
    public string headline, description, accomplishedHeadline, accomplishedDescription, race, args;
    public bool isProgressChanged;
    public int waitingTime;
}

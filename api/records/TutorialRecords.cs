/*
 * Describes a tutorial as nested lists: a TutorialVO holds named steps, and a step holds actions
 * and triggers. Both kinds share type, target and string arguments, and a trigger adds nextStep, a
 * string that leads on to another step.
 */
#nullable disable

namespace Tessary.Api.Records;

public class TutorialCommandVO : AbstractVO { public string type, target; public Dictionary<string, string> args; }

/// <summary>
/// Adds no members; the separate type keeps actions and triggers from being mixed up in the lists
/// of TutorialCommandsVO.
/// </summary>
public sealed class TutorialActionVO : TutorialCommandVO;

public sealed class TutorialTriggerVO : TutorialCommandVO { public string nextStep; }

public sealed class TutorialCommandsVO : AbstractVO
{
    public string name;
    public List<TutorialActionVO> actions;
    public List<TutorialTriggerVO> triggers;
}

public sealed class TutorialStepVO : AbstractVO { public int timestamp; public string step; }

public sealed class TutorialVO : AbstractVO { public string id; public List<TutorialCommandsVO> steps; }

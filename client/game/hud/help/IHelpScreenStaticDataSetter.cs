using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Hud.Help;

public interface IHelpScreenStaticDataSetter
{
    /// <summary>One that is there already wins.</summary>
    void AddHelpData(HelpDataComponentVO vo);
}

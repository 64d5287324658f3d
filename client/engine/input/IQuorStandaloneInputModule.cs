namespace Tessary.Client.Engine.Input;

public interface IQuorStandaloneInputModule
{
    /// <summary>Switched off, only the first finger reaches the UI. Whoever switches it off must switch it on again.</summary>
    bool IsMultitouchEnabled { get; set; }
}

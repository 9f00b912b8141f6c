namespace Storylamp.Engine.Records;

/// <summary>A record that prepares itself for being written, or finishes itself after being read.</summary>
public interface IRecordHooks
{
    void BeforeWriting()
    {
    }

    void AfterReading()
    {
    }
}

namespace Storylamp.Engine.Records;

/// <summary>What players pay real money for. A name in it that means nothing may be misspelt goods, so it is not sold then.</summary>
public interface ISoldRecord : ICheckedRecord;

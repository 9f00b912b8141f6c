/*
 * Checks how RequestFields turns a request object into form sections, and how data is packed for
 * the server. SampleRequest has a field for each case of interest, and its declaration order
 * matters, since the expected list follows it.
 */
using System.Text;

namespace Storylamp.Game.Tests.Server;

public sealed class ClientRequestTests
{
    [Fact]
    public void A_form_has_the_version_then_the_requests_own_fields_then_the_token_and_the_id_and_bytes_at_last()
    {
        var request = new SampleRequest { syncToken = "abc" };
        var form = RequestFields.Of(request);
        // The last section is left out here because it holds raw bytes, not text; it is checked on
        // its own below.
        var texts = form.multipartFormSections.SkipLast(1).Select(field => $"{field.name}={Encoding.UTF8.GetString(field.data)}");
        Assert.Equal(
            [
                $"_clientVersion=Android|{Version.Application}", "lastStateId=-5", "wanted=True", "kind=Payments",
                "kinds=[0,5]", """person={"name":null,"age":7}""", "syncToken=abc", $"_reqId={request._reqId}",
            ],
            texts);
        Assert.Equal(new FormSection("state", request.state, null), form.multipartFormSections[^1]);
    }

    [Fact]
    public void An_absent_field_that_must_be_there_is_named()
    {
        var failure = Assert.Throws<ArgumentNullException>(() => RequestFields.Of(new SampleRequest()));
        Assert.Equal("syncToken", failure.ParamName);
    }

    /// <summary>
    /// Assert.Throws accepts only the exact type, so an empty token must fail differently from a
    /// null one, which gives the derived ArgumentNullException.
    /// </summary>
    [Fact]
    public void An_empty_field_cannot_be_sent() =>
        Assert.Throws<ArgumentException>(() => RequestFields.Of(new SampleRequest { syncToken = "" }));

    [Fact]
    public void What_is_packed_for_the_server_can_be_unpacked()
    {
        var packed = ProtocolUtils.ToBinary(new Person { name = "Zoë" });
        Assert.Equal("""{"name":"Zoë","age":7}""", Encoding.UTF8.GetString(GZip.Decompress(packed)));
    }

    public sealed class SampleRequest : ClientRequestWithToken<BackendServerError>
    {
        /// <summary>
        /// Declared first but sent last: bytes come after the texts, whatever their place in the
        /// class.
        /// </summary>
        public byte[] state = [1, 2];
        public long lastStateId = -5;
        public bool wanted = true;
        public Endpoint kind = Endpoint.Payments;
        public bool? notSaid;
        [Optional] public string? nickname;
        public List<Endpoint> kinds = [Endpoint.Broadcasts, Endpoint.Payments];
        public Person person = new();

        public override Endpoint endpoint => Endpoint.Synchronization;

        public override string method => "sync/sample";
    }

    public sealed class Person
    {
        public string? name = null;
        public int age = 7;
    }
}

/*
 * Collects named fields and turns them into HTTP content on demand. TextParameter and
 * BinaryParameter both go through Add, which returns the form so that calls can be chained.
 * ToHttpContent builds new content at each call and leaves the fields as they are, so one form can
 * serve several attempts.
 */
using System.Net.Http.Headers;
using System.Text;

namespace Storylamp.Game.Server;

/// <summary>A form under construction: named fields, posted in the order in which they were added.</summary>
public sealed class MultipartFormDataContent
{
    private const string TextType = "text/plain; encoding=utf-8";

    private readonly List<FormSection> _sections = [];

    public IReadOnlyList<FormSection> multipartFormSections => _sections;

    public MultipartFormDataContent TextParameter(string parameterName, string parameterValue) =>
        Add(parameterName, Encoding.UTF8.GetBytes(parameterValue), TextType);

    public MultipartFormDataContent BinaryParameter(string parameterName, byte[] parameterValue) =>
        Add(parameterName, parameterValue, null);

    public HttpContent ToHttpContent()
    {
        var form = new MultipartContent("form-data");
        foreach (var section in _sections)
        {
            var content = new ByteArrayContent(section.data);
            // The quotes are given explicitly, as a plain name such as _reqId would otherwise be
            // written without them.
            content.Headers.ContentDisposition = new ContentDispositionHeaderValue("form-data") { Name = $"\"{section.name}\"" };
            if (section.contentType != null)
                content.Headers.ContentType = MediaTypeHeaderValue.Parse(section.contentType);
            form.Add(content);
        }
        return form;
    }

    private MultipartFormDataContent Add(string name, byte[] data, string? contentType)
    {
        // This also refuses an empty text, which encodes to zero bytes; the exception carries the
        // field's name as its parameter name.
        if (data.Length == 0)
            throw new ArgumentException("Cannot create a multipart form data section without body data", name);
        _sections.Add(new FormSection(name, data, contentType));
        return this;
    }
}

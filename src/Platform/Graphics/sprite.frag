in vec3 texel;
in vec4 paint;
flat in float cover;

uniform sampler2DArray picture;

#ifdef COLOUR
flat in mat3 colour;
flat in vec3 added;
#endif

out vec4 result;

#ifdef SPECIAL
#include special
#endif

void main() {
#ifdef SPECIAL
    vec4 c = special(texel);
#else
    vec4 c = texture(picture, texel);
#endif
#ifdef MASK
    if (c.a * paint.a < 0.5) discard;
#endif
#ifdef COLOUR
    // Colours stay multiplied by alpha all the way: each step is linear, and clamping to alpha ends it.
    c = vec4(clamp(colour * c.rgb * paint.rgb + added * c.a * paint.a, 0.0, c.a * paint.a), c.a * paint.a);
#else
    c *= paint;
#endif
    c.a *= cover;
    result = c;
}
